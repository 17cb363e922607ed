/**
 * In the browser an address may open the playground: "…/#Playground". Any other screen would open without the rights and
 * choices that lead to it.
 */
export const getFirstScreen = () => (/^#Playground\b/.test(location.hash) ? 'Playground' : undefined);
