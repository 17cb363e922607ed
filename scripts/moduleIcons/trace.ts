/** Turns a drawing into one plain filled path: it walks along the edges of the ink and tells them in lines and arcs. */
import {layersOf, type Drawing, type Point} from './drawing';

const CELLS = 10; // to a unit of the drawing
const BLOCK = 5; // of cells
const SCALE = 1024 / 24;
const TOLERANCE = 1.2; // of 1024: a tenth of a pixel on a sharp phone

type Distance = (x: number, y: number) => number;

/** How far a point is from the ink; negative inside it. */
function inkDistance(drawing: Drawing): Distance {
  const layers = layersOf(drawing).map(({outlines, weight, isSolid, isErased}) => {
    const points = outlines.flat();
    const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
    const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
    const edges = outlines.flatMap((outline) =>
      outline.map((end, i) => {
        const [x1, y1] = outline[i - 1] ?? (isSolid ? outline.at(-1) : undefined) ?? end;
        const [x2, y2] = end;
        return {x1, y1, y2, dx: x2 - x1, dy: y2 - y1, length: (x2 - x1) ** 2 + (y2 - y1) ** 2 || 1};
      }),
    );
    const distance: Distance = (x, y) => {
      const away = Math.max(left - x, x - right, top - y, y - bottom) - weight / 2;
      if (away > 1) return away; // only the edge of the ink must be exact
      let nearest = Infinity;
      let winding = 0;
      for (const {x1, y1, y2, dx, dy, length} of edges) {
        const t = Math.min(1, Math.max(0, ((x - x1) * dx + (y - y1) * dy) / length));
        const [besideX, besideY] = [x - x1 - t * dx, y - y1 - t * dy];
        nearest = Math.min(nearest, besideX * besideX + besideY * besideY);
        if (isSolid && y1 > y !== y2 > y && x < x1 + ((y - y1) / dy) * dx) winding += dy > 0 ? 1 : -1;
      }
      return Math.sqrt(nearest) * (winding ? -1 : 1) - weight / 2;
    };
    return {distance, isErased};
  });
  return (x, y) =>
    layers.reduce(
      (ink, {distance, isErased}) =>
        isErased ? Math.max(ink, -distance(x, y)) : Math.min(ink, distance(x, y)),
      Infinity,
    );
}

/** The edges of the ink as rings of points, 1024 high. The ink lies on their left, so holes turn the other way. */
function findEdges(drawing: Drawing, width: number): Point[][] {
  const distance = inkDistance(drawing);
  const [columns, rows] = [Math.ceil(width * CELLS) + 1, 24 * CELLS + 1];
  const grid = new Float64Array(columns * rows);
  const half = (BLOCK - 1) / 2;
  const isOnRim = (column: number, row: number) =>
    column === 0 || row === 0 || column === columns - 1 || row === rows - 1;
  for (let top = 0; top < rows; top += BLOCK)
    for (let left = 0; left < columns; left += BLOCK) {
      const middle = distance((left + half) / CELLS, (top + half) / CELLS);
      const hasEdge = Math.abs(middle) < BLOCK / CELLS; // most blocks lie wholly in or out of the ink
      for (let row = top; row < Math.min(top + BLOCK, rows); row++)
        for (let column = left; column < Math.min(left + BLOCK, columns); column++)
          grid[row * columns + column] = (hasEdge ? distance(column / CELLS, row / CELLS) : middle) || 1e-9;
    }
  for (let i = 0; i < grid.length; i++)
    if (isOnRim(i % columns, Math.floor(i / columns)) && (grid[i] ?? 0) < 0)
      throw new Error(
        `The drawing leaves its box at ${(i % columns) / CELLS},${Math.floor(i / columns) / CELLS}`,
      );

  const value = (corner: number) => grid[corner] ?? 0;
  const crossing = (a: number, b: number): Point => {
    const t = value(a) / (value(a) - value(b));
    const at = (from: number, to: number) => ((from + (to - from) * t) / CELLS) * SCALE;
    return [at(a % columns, b % columns), at(Math.floor(a / columns), Math.floor(b / columns))];
  };
  /** From each crossed side of a cell to the next one. */
  const next = new Map<string, {point: Point; to: string}>();
  for (let row = 0; row < rows - 1; row++)
    for (let column = 0; column < columns - 1; column++) {
      const first = row * columns + column;
      const corners = [first, first + 1, first + columns + 1, first + columns];
      const sides = corners.map((corner, i) => [corner, corners[(i + 1) % 4] ?? first] as const);
      const enters = sides.filter(([a, b]) => value(a) >= 0 && value(b) < 0);
      const leaves = sides.filter(([a, b]) => value(a) < 0 && value(b) >= 0);
      // Where two edges pass one cell, the ink's corners stay apart.
      for (const [a, b] of enters) {
        const exit = leaves.length > 1 ? leaves.find(([from]) => from === b) : leaves[0];
        if (exit) next.set(sideKey(exit), {point: crossing(...exit), to: sideKey([a, b])});
      }
    }
  const rings: Point[][] = [];
  for (const start of next.keys()) {
    const ring: Point[] = [];
    for (let step = next.get(start), key = start; step; key = step.to, step = next.get(key)) {
      const last = ring.at(-1);
      if (!last || Math.hypot(step.point[0] - last[0], step.point[1] - last[1]) > 0.01) ring.push(step.point);
      next.delete(key);
    }
    if (ring.length > 2) rings.push(ring);
  }
  return rings;
}

const sideKey = ([a, b]: readonly [number, number]) => (a < b ? `${a} ${b}` : `${b} ${a}`);

/** A line, or an arc when it has a radius, up to the point at `end`; `error` is how far the points lie beside it. */
type Piece = {end: number; error: number; radius?: number; isLarge?: boolean; isClockwise?: boolean};

/** A ring as lines and arcs. */
function describe(ring: Point[]): string {
  // The first joint that is found is a better start than the ring's first point, which may lie within an arc.
  const joint = findPieces([...ring, ...ring.slice(0, 1)])[0]?.end ?? 0;
  const points = [...ring.slice(joint), ...ring.slice(0, joint + 1)];
  let [x, y] = rounded(points[0]);
  let path = `M${pair(x, y)}`;
  for (const {end, radius, isLarge, isClockwise} of findPieces(points)) {
    const [endX, endY] = rounded(points[end]);
    const [dx, dy] = [endX - x, endY - y];
    if (radius) path += `a${radius} ${radius} 0 ${isLarge ? 1 : 0} ${isClockwise ? 1 : 0} ${pair(dx, dy)}`;
    else if (end === points.length - 1)
      break; // the path closes itself
    else if (dx || dy) path += dy === 0 ? `h${dx}` : dx === 0 ? `v${dy}` : `l${pair(dx, dy)}`;
    [x, y] = [endX, endY];
  }
  return `${path}z`;
}

const rounded = ([x, y]: Point = [0, 0]): Point => [Math.round(x), Math.round(y)];
const pair = (x: number, y: number) => `${x}${y < 0 ? '' : ' '}${y}`;

/** Takes each piece as long as it fits, then moves the joints to where both neighbours fit best. */
function findPieces(points: Point[]): Piece[] {
  const pieces: Piece[] = [];
  for (let from = 0; from < points.length - 1; from = pieces.at(-1)?.end ?? Infinity)
    pieces.push(longestPiece(points, from));
  for (let round = 0; round < 3 * (pieces.length - 1); round++) {
    const i = round % (pieces.length - 1);
    const from = pieces[i - 1]?.end ?? 0;
    const [joint, end] = [pieces[i]?.end ?? 0, pieces[i + 1]?.end ?? 0];
    let least = Infinity;
    for (let at = Math.max(from + 1, joint - 12); at < Math.min(end, joint + 4); at++) {
      const [before, after] = [fitPiece(points, from, at), fitPiece(points, at, end)];
      if (before.error + after.error < least) {
        least = before.error + after.error;
        pieces.splice(i, 2, before, after);
      }
    }
  }
  return pieces;
}

function longestPiece(points: Point[], from: number): Piece {
  let best = fitPiece(points, from, from + 1);
  for (let end = from + 2; end < points.length && end < best.end + 6; end++) {
    const piece = fitPiece(points, from, end);
    if (piece.error < TOLERANCE) best = piece;
  }
  return best;
}

function fitPiece(points: Point[], from: number, end: number): Piece {
  const [a, m, b] = [points[from], points[(from + end) >> 1], points[end]];
  if (!a || !m || !b) throw new RangeError('A piece lies within its ring');
  const errorOf = (beside: (point: Point) => number) => {
    let error = 0;
    for (let i = from + 1; i < end; i++) error = Math.max(error, Math.abs(beside(points[i] ?? a)));
    return error;
  };
  const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
  const chord = Math.hypot(dx, dy);
  if (!chord) return {end, error: Infinity};
  const besideChord = ([x, y]: Point) => ((x - a[0]) * dy - (y - a[1]) * dx) / chord;
  const line = {end, error: errorOf(besideChord)};
  if (line.error < 0.3) return line;

  const [mx, my] = [m[0] - a[0], m[1] - a[1]];
  const cross = 2 * (mx * dy - my * dx);
  const [mm, bb] = [mx * mx + my * my, chord * chord];
  const centre: Point = [a[0] + (dy * mm - my * bb) / cross, a[1] + (mx * bb - dx * mm) / cross];
  const distanceTo = ([x, y]: Point) => Math.hypot(x - centre[0], y - centre[1]);
  const radius = distanceTo(a);
  const isClockwise = cross > 0;
  const isLarge = isClockwise === besideChord(centre) > 0;
  // Nearly a whole circle: its ends, once rounded, would say little about its middle.
  if (!(radius < 4000) || (isLarge && chord < radius)) return line;
  const error = errorOf((point) => distanceTo(point) - radius);
  return error < line.error ? {end, error, radius: Math.round(radius), isLarge, isClockwise} : line;
}

export const toPath = (drawing: Drawing, width = 24) => findEdges(drawing, width).map(describe).join('');
