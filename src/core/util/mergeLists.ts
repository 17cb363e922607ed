/**
 * The user's own list, for a save after which the server keeps nothing else: with what colleagues have added to the
 * stored one since the user read it, and without what they have taken out.
 */
export function mergeLists<Item>(
  own: readonly Item[],
  before: readonly Item[],
  current: readonly Item[],
  keyOf: (item: Item) => unknown,
) {
  const [known, stored] = [new Set(before.map(keyOf)), new Set(current.map(keyOf))];
  const kept = own.filter((item) => stored.has(keyOf(item)) || !known.has(keyOf(item)));
  const keys = new Set([...known, ...kept.map(keyOf)]);
  return [...kept, ...current.filter((item) => !keys.has(keyOf(item)))];
}

/** Whether such a save has come through: the server holds by now what it would send, in whatever order. */
export function isMerged<Item>(
  own: readonly Item[],
  before: readonly Item[],
  current: readonly Item[],
  keyOf: (item: Item) => unknown,
) {
  const stored = new Set(current.map(keyOf));
  const merged = new Set(mergeLists(own, before, current, keyOf).map(keyOf));
  return merged.size === stored.size && [...merged].every((key) => stored.has(key));
}
