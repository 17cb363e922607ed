/**
 * Drawings are made as on paper: lines and solid shapes lie over each other, and an eraser opens gaps between them.
 * All measures are in a square of 24, y points down.
 */
export type Point = readonly [x: number, y: number];

type Layer = {
  outlines: Point[][];
  /** Of the line along the outlines. */
  weight: number;
  isSolid: boolean;
  isErased: boolean;
};

export type Drawing = Layer | readonly Drawing[];

export const WEIGHT = 1.9;
export const FINE = 1.5;
const GAP = 1;

export const layersOf = (drawing: Drawing): Layer[] =>
  'outlines' in drawing ? [drawing] : drawing.flatMap(layersOf);

const change = (drawing: Drawing, toLayer: (layer: Layer) => Layer): Drawing =>
  layersOf(drawing).map(toLayer);

/** A line along an SVG path, with round ends. */
export const line = (path: string, weight = WEIGHT): Drawing => ({
  outlines: toOutlines(path),
  weight,
  isSolid: false,
  isErased: false,
});

/** A solid shape; its corners are as round as the line around it is wide. */
export const solid = (path: string, weight = 0): Drawing => ({
  outlines: toOutlines(path),
  weight,
  isSolid: true,
  isErased: false,
});

/** Takes the drawing out of all that lies below it. */
export const erase = (drawing: Drawing) => change(drawing, (layer) => ({...layer, isErased: true}));

/** Lays a drawing over others, with a gap around it. What its lines enclose is empty. */
export const over = (drawing: Drawing, gap = GAP): Drawing => [
  layersOf(drawing)
    .filter((layer) => !layer.isErased)
    .map((layer) => ({...layer, weight: layer.weight + 2 * gap, isSolid: true, isErased: true})),
  drawing,
];

/** Moves a drawing made around 0,0. Lines keep their weight, whatever the size. */
export function place(drawing: Drawing, x: number, y: number, size = 1, degrees = 0): Drawing {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * size, Math.sin(angle) * size];
  return change(drawing, (layer) => ({
    ...layer,
    outlines: layer.outlines.map((outline) =>
      outline.map(([px, py]): Point => [x + px * cos - py * sin, y + px * sin + py * cos]),
    ),
  }));
}

/** Turns left and right round, in a drawing `width` wide. */
export const mirror = (drawing: Drawing, width = 24) =>
  change(drawing, (layer) => ({
    ...layer,
    outlines: layer.outlines.map((outline) => outline.map(([x, y]): Point => [width - x, y])),
  }));

/** Cuts a path's curves into short straight pieces. It knows all commands but T, and only round arcs. */
function toOutlines(path: string): Point[][] {
  const outlines: Point[][] = [];
  let outline: Point[] = [];
  let [x, y] = [0, 0];
  let control: Point | undefined; // of the curve just drawn
  const to = (nextX: number, nextY: number) => {
    [x, y] = [nextX, nextY];
    outline.push([x, y]);
  };
  const curve = (at: (t: number) => Point, steps = 24) => {
    for (let step = 1; step <= steps; step++) to(...at(step / steps));
  };
  for (const [, letter = '', text = ''] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toUpperCase();
    const isRelative = letter !== command;
    const values = (text.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const count = {M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, A: 7, Z: 0}[command];
    if (count === undefined || (count ? !values.length || values.length % count : values.length))
      throw new Error(`Bad piece "${letter}${text}" in ${path}`);
    if (command === 'Z') {
      const [start] = outline;
      if (start) to(...start);
    }
    for (let i = 0; count && i < values.length; i += count) {
      const [startX, startY] = [x, y];
      const [originX, originY] = isRelative ? [x, y] : [0, 0];
      const value = (index: number) => values[i + index] ?? 0;
      const point = (index: number): Point => [originX + value(index), originY + value(index + 1)];
      if (command === 'M' && i === 0) outlines.push((outline = []));
      if (command === 'M' || command === 'L') to(...point(0));
      if (command === 'H') to(originX + value(0), y);
      if (command === 'V') to(x, originY + value(0));
      if (command === 'C' || command === 'S') {
        const mirrored: Point = control ? [2 * x - control[0], 2 * y - control[1]] : [x, y];
        const [a, b, end] = command === 'C' ? [point(0), point(2), point(4)] : [mirrored, point(0), point(2)];
        control = b;
        curve((t) =>
          mix(mix(mix([startX, startY], a, t), mix(a, b, t), t), mix(mix(a, b, t), mix(b, end, t), t), t),
        );
      } else control = undefined;
      if (command === 'Q') {
        const [a, end] = [point(0), point(2)];
        curve((t) => mix(mix([startX, startY], a, t), mix(a, end, t), t));
      }
      if (command === 'A')
        curve(...arc([startX, startY], value(0), value(3) !== value(4), value(4) === 1, point(5)));
    }
  }
  return outlines;
}

const mix = ([ax, ay]: Point, [bx, by]: Point, t: number): Point => [ax + (bx - ax) * t, ay + (by - ay) * t];

/** A piece of a circle. The radius grows where it is too small for the two ends. */
function arc([x1, y1]: Point, radius: number, isCentreRight: boolean, isClockwise: boolean, [x2, y2]: Point) {
  const chord = Math.hypot(x2 - x1, y2 - y1);
  const r = Math.max(radius, chord / 2);
  const height = Math.sqrt(r * r - (chord * chord) / 4) * (isCentreRight ? 1 : -1);
  const centreX = (x1 + x2) / 2 - (height * (y2 - y1)) / chord;
  const centreY = (y1 + y2) / 2 + (height * (x2 - x1)) / chord;
  const start = Math.atan2(y1 - centreY, x1 - centreX);
  let sweep = Math.atan2(y2 - centreY, x2 - centreX) - start;
  if (isClockwise && sweep <= 0) sweep += 2 * Math.PI;
  if (!isClockwise && sweep >= 0) sweep -= 2 * Math.PI;
  const at = (t: number): Point => [
    centreX + r * Math.cos(start + sweep * t),
    centreY + r * Math.sin(start + sweep * t),
  ];
  return [at, Math.ceil(Math.abs(sweep) * Math.sqrt(r) * 5)] as const;
}
