/** Shapes tell how far a point is outside of them (below 0: inside), so edges can be smooth and lights can glow. */

export type Shape = {
  /** Left, top, right, bottom. */
  box: [number, number, number, number];
  distance: (x: number, y: number) => number;
};
type Point = readonly [x: number, y: number];

export const box = (left: number, top: number, width: number, height: number, radius = 0): Shape => ({
  box: [left, top, left + width, top + height],
  distance(x, y) {
    const across = Math.abs(x - left - width / 2) - width / 2 + radius;
    const up = Math.abs(y - top - height / 2) - height / 2 + radius;
    if (across <= 0 || up <= 0) return Math.max(across, up) - radius;
    return Math.sqrt(across * across + up * up) - radius;
  },
});

export const oval = (x0: number, y0: number, width: number, height = width): Shape => ({
  box: [x0 - width, y0 - height, x0 + width, y0 + height],
  distance(x, y) {
    const [across, up] = [(x - x0) / width, (y - y0) / height];
    const size = Math.sqrt(across * across + up * up);
    const slope = Math.sqrt((across / width) ** 2 + (up / height) ** 2);
    return slope ? (size * (size - 1)) / slope : -Math.min(width, height);
  },
});

function boxOf(points: Point[], margin = 0): Shape['box'] {
  const [across, up] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return [
    Math.min(...across) - margin,
    Math.min(...up) - margin,
    Math.max(...across) + margin,
    Math.max(...up) + margin,
  ];
}

/** From each point to the next. Asked for every point of a picture: it makes nothing new. */
class Way {
  constructor(private readonly points: Point[]) {}

  /** The square of the distance to the nearest place of the way. */
  nearest(x: number, y: number) {
    let nearest = Infinity;
    for (let index = 1; index < this.points.length; index++) {
      const [ax, ay] = this.points[index - 1] as Point;
      const [bx, by] = this.points[index] as Point;
      const [dx, dy] = [bx - ax, by - ay];
      const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)));
      const [across, up] = [x - ax - along * dx, y - ay - along * dy];
      nearest = Math.min(nearest, across * across + up * up);
    }
    return nearest;
  }

  /** Whether the way, as the edge of a field, has the point inside. */
  surrounds(x: number, y: number) {
    let isInside = false;
    for (let index = 1; index < this.points.length; index++) {
      const [ax, ay] = this.points[index - 1] as Point;
      const [bx, by] = this.points[index] as Point;
      if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) isInside = !isInside;
    }
    return isInside;
  }
}

/** A pen's way through the points, several ways at once for letters. */
export function stroke(width: number, ...lines: Point[][]): Shape {
  const ways = lines.map((points) => new Way(points));
  return {
    box: boxOf(lines.flat(), width / 2),
    distance(x, y) {
      let nearest = Infinity;
      for (const way of ways) nearest = Math.min(nearest, way.nearest(x, y));
      return Math.sqrt(nearest) - width / 2;
    },
  };
}

export function polygon(...points: Point[]): Shape {
  const edge = new Way([...points, ...points.slice(0, 1)]);
  return {
    box: boxOf(points),
    distance: (x, y) => Math.sqrt(edge.nearest(x, y)) * (edge.surrounds(x, y) ? -1 : 1),
  };
}

/** Corners of each letter in a field of 4 by 6, line by line. */
const letters: Record<string, string> = {
  A: '06 20 46,14 34',
  C: '41 30 10 01 05 16 36 45',
  E: '40 00 06 46,03 33',
  F: '40 00 06,03 33',
  H: '00 06,40 46,03 43',
  L: '00 06 46',
  N: '06 00 46 40',
  O: '10 30 41 45 36 16 05 01 10',
  P: '06 00 30 41 42 33 03',
  S: '41 30 10 01 02 13 33 44 45 36 16 05',
  T: '00 40,20 26',
  U: '00 05 16 36 45 40',
  V: '00 26 40',
};

/** A word in block letters, its middle at `x`. */
export function word(text: string, x: number, top: number, height: number, weight = height / 6): Shape {
  const unit = height / 6;
  const left = x - (text.length * 5.5 - 1.5) * 0.5 * unit;
  const ways = text
    .split('')
    .flatMap((letter, place) =>
      (letters[letter] ?? '')
        .split(',')
        .map((way) =>
          way
            .split(' ')
            .map((corner): Point => [
              left + (place * 5.5 + Number(corner[0])) * unit,
              top + Number(corner[1]) * unit,
            ]),
        ),
    );
  return stroke(weight, ...ways);
}
