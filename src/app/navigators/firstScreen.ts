/** On a phone the app always opens on its first screen. */
export const getFirstScreen = (): string | undefined => undefined;
