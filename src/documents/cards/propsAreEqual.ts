import type {DocumentListItemProps} from '../lists/DocumentListItemProps';

const compared = [
  'item',
  'selectable',
  'isSelected',
  'pressable',
  'hasNormalOperations',
  'frequentOperations',
] as const satisfies (keyof DocumentListItemProps)[];

type Compared = {[Name in (typeof compared)[number]]?: unknown};

/**
 * Whether a row of a list can stay as it was drawn. The callbacks are new each time the list is drawn and don't count:
 * a row keeps its first ones, which must read the list's latest state.
 */
export function propsAreEqual(previous: Compared, next: Compared) {
  return compared.every((name) => Object.is(previous[name], next[name]));
}
