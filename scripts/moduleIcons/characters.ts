/** Writing in the icons, drawn with a pen: characters in a square of 12, digits 7 high, around 0,0. */
import {line} from './drawing';

/** 今 */
export const today = line('M0 -5.6L-5.6 -0.8M0 -5.6L5.6 -0.8M-1.7 -1.2H1.7M-3.6 1.6H3.4L0.6 5.6', 1.4);
/** 明 */
export const tomorrow = line(
  'M-5.4 -4.8H-1.6V3H-5.4ZM-5.4 -0.9H-1.6M0.6 5.6C1.6 3.6 1.6 1.6 1.6 -5H5.4V5.4H3.8M1.6 -1.7H5.4M1.6 1.6H5.4',
  1.2,
);
/** 供 */
export const supply = line(
  'M-3.4 -5.6L-5.8 -1M-4.5 -2.8V5.8M-2 -2.8H5.8M-2.4 1.8H6M0 -5.4V1.8M3.8 -5.4V1.8M-0.2 3.6L-2 5.8M4 3.6L5.8 5.8',
  1.3,
);
/** 退 */
export const returned = line(
  'M-5 -5L-3.6 -3.4M-5.6 -0.8H-3.8V3.4L-5.6 5.2M-3.8 3.4C-2.4 5 0 5.4 6 5.3M-1 2.8V-5.2H4.4V-0.8H-1M-1 -3H4.4M-1.2 3L1.4 2M5.2 0.4L3.2 1.8M1.2 -0.8L5.4 3.4',
  1.2,
);
/** 票 */
export const ticket = line(
  'M-5.6 -5.4H5.6M-4.6 -3.4H4.6V-0.2H-4.6ZM-1.5 -5.4V-0.2M1.5 -5.4V-0.2M-3.8 1.7H3.8M-5.6 3.6H5.6M0 3.6V6M-3 4.8L-4.8 6.2M3 4.8L4.8 6.2',
  1.1,
);

/**
 * The pen adds to the height: the path runs from y -3 to 3, and round ends of weight 1.6 make it
 * 7.6.
 */
export const one = line('M-1.4 -1.8L0.4 -3V3', 1.6);
/**
 * Only the first arc radius counts, as toOutlines draws round arcs. Here 1.8 just spans the 3.6
 * between the ends, so the top is a half circle that rises from -1.4 to -3.2.
 */
export const two = line('M-1.8 -1.4a1.8 1.7 0 0 1 3.6 0C1.8 0 -1.8 1.4 -1.8 3H1.9', 1.5);
/**
 * The arc flags 1 1 choose the long way round, clockwise, so the bowl bulges to the right and
 * stays open on the left.
 */
export const three = line('M-1.7 -2.6H1.7L-0.1 -0.5a1.8 1.8 0 1 1 -1.8 2.6', 1.5);

/**
 * The bar runs from -5.6 to 5.6, past the curve's -4 and 4, so that its ends show above and below.
 */
export const dollar = line(
  'M2.8 -2.6C2.4 -3.8 1.4 -4 0 -4C-1.8 -4 -2.9 -3.2 -2.9 -2C-2.9 0.8 2.9 -0.8 2.9 2C2.9 3.2 1.8 4 0 4C-1.6 4 -2.7 3.6 -3 2.4M0 -5.6V5.6',
  1.5,
);
