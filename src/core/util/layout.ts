/** Distances and stacking levels that the whole app shares, in screen points. */
export const DEFAULT_MARGIN = 12;
export const DEFAULT_SPACE = 6;
export const BORDER_RADIUS_SM = 6;

/** Fingers need this much in each direction, also where a control looks smaller. */
export const TOUCH_TARGET = 44;

/** Forms and dialogs get no wider on a tablet or in a browser: they read best so. */
export const MAX_CONTENT_WIDTH = 480;

/** A row whose end moves below where large letters or a narrow phone leave no room beside its beginning. */
export const wrappingRow = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
} as const;

/** Stacking levels of views that lie above others. Reads in both directions, name to number and back. */
export enum TLZIndex {
  High = 10000,
  NavigationBar = 10001,
  Overlay = 10002,
}

/** The width of one cell when the cells and the gaps around them share the width. */
export function getGridWidth(columns: number, space: number, width: number) {
  return Math.floor((width - (columns + 1) * space) / columns);
}
