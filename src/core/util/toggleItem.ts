/** The items without the one that is the same as this, or with this at their end. */
export function toggleItem<Item>(items: Item[], item: Item, isSame: (one: Item, other: Item) => boolean) {
  const held = items.find((one) => isSame(one, item));
  return held ? items.filter((one) => one !== held) : [...items, item];
}
