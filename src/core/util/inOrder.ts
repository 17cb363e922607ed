/** The items in the order of their codes; those whose code is not listed come last, as they came. */
export function inOrder<Item>(items: Item[], codes: string[], codeOf: (item: Item) => string): Item[] {
  const places = new Map(codes.map((code, place) => [code, place]));
  const placeOf = (item: Item) => places.get(codeOf(item)) ?? codes.length;
  return [...items].sort((one, other) => placeOf(one) - placeOf(other));
}
