/** The things that the module icons are composed of. Small ones are drawn around 0,0 and placed where they belong. */
import {erase, FINE, line, over, solid, WEIGHT, type Drawing, type Point} from './drawing';

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}A${r} ${r} 0 0 1 ${x - r} ${y}Z`;

/** A box from its upper left corner. */
export const box = (x: number, y: number, width: number, height: number, r = 1.2) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`;

export const dots = (r: number, ...centres: Point[]) =>
  solid(centres.map(([x, y]) => circle(x, y, r)).join(''));

/** Lines of writing: from x to x at a height. */
export const rows = (weight: number, ...ends: [x1: number, x2: number, y: number][]) =>
  line(ends.map(([x1, x2, y]) => `M${x1} ${y}H${x2}`).join(''), weight);

/** A sheet of paper with its folded corner. */
export const sheet = (x: number, y: number, width: number, height: number, fold = 5) =>
  line(
    `M${x + width - fold} ${y}H${x + 1.5}a1.5 1.5 0 0 0 -1.5 1.5V${y + height - 1.5}a1.5 1.5 0 0 0 1.5 1.5` +
      `H${x + width - 1.5}a1.5 1.5 0 0 0 1.5 -1.5V${y + fold}Zv${fold}h${fold}`,
  );

/** A board with a clip. */
export const clipboard = (x: number, y: number, width: number, height: number): Drawing => [
  line(box(x, y + 1.6, width, height - 1.6, 2)),
  over(solid(box(x + width / 2 - 2.6, y, 5.2, 3.2, 0.6), 0.8), 0.8),
];

/** Head and shoulders around x. */
export const bust = (x: number, width = 17): Drawing => [
  line(circle(x, 6.6, 4.2)),
  line(
    `M${x - width / 2} 21.8c0 -5 ${width * 0.2} -7.8 ${width / 2} -7.8s${width / 2} 2.8 ${width / 2} 7.8Z`,
  ),
];

/** The same, small. */
export const person: Drawing = [
  solid(circle(0, -3, 2.4)),
  solid('M-4.4 4.6c0 -3.4 1.8 -5.2 4.4 -5.2s4.4 1.8 4.4 5.2Z', 0.6),
];

export const house = 'M2.2 21.8V9.4L12 2.4l9.8 7V21.8Z';
/** A house whose right wall is short, so that something can come and go. */
export const openHouse = 'M2.2 21.8V9.4L12 2.4l9.8 7v0.8';

export const yen = (weight = WEIGHT): Drawing =>
  line('M-3.6 -5.2L0 -0.4L3.6 -5.2M0 -0.4V5.4M-3.4 0.4H3.4M-3.4 3.2H3.4', weight);

/** A shape that repeats its corners around 0,0; a corner's turn is told in steps from one repetition to the next. */
export const repeated = (count: number, ...corners: [turn: number, r: number][]) =>
  `M${Array.from({length: count}, (_, step) =>
    corners.map(([turn, r]) => {
      const angle = ((step + turn) / count) * 2 * Math.PI;
      return `${(r * Math.sin(angle)).toFixed(2)} ${(-r * Math.cos(angle)).toFixed(2)}`;
    }),
  )
    .flat()
    .join('L')}Z`;

export const gear: Drawing = [
  solid(repeated(8, [-0.4, 3.7], [-0.25, 5], [0.25, 5], [0.4, 3.7]), 0.6),
  erase(solid(circle(0, 0, 1.9))),
];

export const nut: Drawing = [
  line('M0 -4.4L3.8 -2.2V2.2L0 4.4L-3.8 2.2V-2.2Z', FINE),
  solid(circle(0, 0, 1.3)),
];

export const clock: Drawing = [line(circle(0, 0, 4.4), FINE), line('M0 -2.2V0.3H1.9', FINE)];

export const check = (weight = WEIGHT) => line('M-3.4 0.2L-0.8 2.8L3.4 -2.4', weight);

const wrenchShape =
  'M-1.7 -9.4V-5.6L0 -4.4L1.7 -5.6V-9.4A4.7 4.7 0 0 1 2.2 -1.4V7.6A2.2 2.2 0 0 1 -2.2 7.6V-1.4A4.7 4.7 0 0 1 -1.7 -9.4Z';
export const wrenchOutline = (weight = FINE) => line(wrenchShape, weight);
export const wrench = solid(wrenchShape, 0.8);

/** A screwdriver and a wrench. */
export const crossedTools: Drawing = [
  line('M-4.8 -4.8L1.6 1.6', 1.7),
  line('M2.4 2.4L4.8 4.8', 3.2),
  over(
    [line('M-4.8 4.8L2.2 -2.2', 2.6), solid(circle(3.4, -3.4, 2.9)), erase(line('M3.9 -3.9L6.6 -6.6', 2))],
    0.8,
  ),
];

export const magnifier = line('M-4 -0.8A3.2 3.2 0 0 1 2.4 -0.8A3.2 3.2 0 0 1 -4 -0.8ZM1.5 1.5L4.2 4.2', FINE);

/** An arrow to the right. */
export const arrow = (length: number, weight = WEIGHT, head = 3) =>
  line(
    `M${-length / 2} 0H${length / 2}M${length / 2 - head} ${-head}L${length / 2} 0L${length / 2 - head} ${head}`,
    weight,
  );

/** A truck that drives to the right. */
export const truck: Drawing = [
  solid('M-6 -4H1V2.8H-6Z', 0.8),
  solid('M2.6 -2.6H4.6L6.6 0.4V2.8H2.6Z', 0.8),
  erase(solid('M3.6 -1.5H4.3L5.4 0.1H3.6Z', 0.3)),
  over([solid(circle(-3, 3.6, 1.6)), solid(circle(3.8, 3.6, 1.6))], 0.8),
];

export const truckOutline: Drawing = [
  line('M-6 2.8V-4.2H1V2.8ZM1 -1.8H3.8L6.2 0.8V2.8H1', FINE),
  over([solid(circle(-3, 3.4, 1.7)), solid(circle(3.7, 3.4, 1.7))], 0.6),
];

export const stamp: Drawing = [
  line('M-0.9 -0.4C-2 -1.6 -2.2 -2.4 -2.2 -3A2.2 2.2 0 0 1 2.2 -3C2.2 -2.4 2 -1.6 0.9 -0.4', FINE),
  line('M-0.9 -0.4V0.9M0.9 -0.4V0.9', FINE),
  line('M-4.2 3.2V2.5a1.6 1.6 0 0 1 1.6 -1.6H2.6a1.6 1.6 0 0 1 1.6 1.6V3.2ZM-4.2 5.6H4.2', FINE),
];

/** An open hand, palm up, with its cuff at the left. */
export const hand =
  'M2.2 14V21.8M2.2 14.8H5.6c1.8 0 2.8 1.5 4.6 1.5H13.2a1.5 1.5 0 0 1 0 3H9.8M14.6 17.8L19.4 15.3a1.6 1.6 0 0 1 1.7 2.7L14.8 21.3a4 4 0 0 1 -1.8 0.4H2.2';

export const cart = 'M1.8 2.6H4.2L7 15.4H18.6L21.4 6.2H5.2';
