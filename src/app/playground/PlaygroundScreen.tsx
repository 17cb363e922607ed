/** The playground is for the browser; no screen of the phone app leads here. */
export const PlaygroundScreen = () => null;
