/** In the browser an address may name the screen to begin with: "…/#Playground". */
export const getFirstScreen = (): string | undefined => /^#(\w+)/.exec(location.hash)?.[1];
