import {crc32, deflateSync} from 'node:zlib';
import type {Shape} from './shapes';

export const WIDTH = 320;
export const HEIGHT = 240;
/** Points of the picture for one unit of the drawing. */
const SCALE = 2;

const parse = (colour: string) => [1, 3, 5].map((place) => parseInt(colour.slice(place, place + 2), 16));

function chunk(type: string, data: Buffer) {
  const named = Buffer.concat([Buffer.from(type), data]);
  const size = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([size, named, sum]);
}

/** Paints shapes over each other in "#rrggbb" and gives them as a PNG file. */
export class Canvas {
  // Each line begins with its filter: none.
  private readonly line = WIDTH * SCALE * 3 + 1;
  private readonly points = Buffer.alloc(this.line * HEIGHT * SCALE);

  /** The colour changes to `bottom` on the way down. */
  paint(shape: Shape, top: string, bottom = top) {
    return this.cover(shape, top, bottom, 0, (distance) => 0.5 - distance * SCALE);
  }

  /** Light, or with a dark colour a shadow, that reaches so far around the shape. */
  glow(shape: Shape, colour: string, reach: number, strength = 0.8) {
    const fade = (distance: number) => strength * Math.max(0, 1 - Math.max(0, distance) / reach) ** 2;
    return this.cover(shape, colour, colour, reach, fade);
  }

  private cover(
    {box: [left, first, right, last], distance}: Shape,
    top: string,
    bottom: string,
    margin: number,
    opacityAt: (distance: number) => number,
  ) {
    const [from, to] = [parse(top), parse(bottom)];
    const start = (edge: number) => Math.max(0, Math.floor((edge - margin) * SCALE));
    const end = (edge: number, size: number) => Math.min(size, Math.ceil((edge + margin) * SCALE));
    for (let y = start(first); y < end(last, HEIGHT * SCALE); y++) {
      const down = Math.min(1, Math.max(0, (y / SCALE - first) / (last - first)));
      const colour = from.map((part, index) => part + ((to[index] ?? part) - part) * down);
      for (let x = start(left); x < end(right, WIDTH * SCALE); x++) {
        const opacity = Math.min(1, opacityAt(distance((x + 0.5) / SCALE, (y + 0.5) / SCALE)));
        if (opacity <= 0) continue;
        const place = y * this.line + 1 + x * 3;
        for (let part = 0; part < 3; part++) {
          const before = this.points[place + part] ?? 0;
          this.points[place + part] = before + ((colour[part] ?? 0) - before) * opacity;
        }
      }
    }
    return this;
  }

  toPng() {
    const header = Buffer.alloc(13);
    header.writeUInt32BE(WIDTH * SCALE, 0);
    header.writeUInt32BE(HEIGHT * SCALE, 4);
    header.set([8, 2], 8); // 8 bits each of red, green and blue
    return Buffer.concat([
      Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(this.points)),
      chunk('IEND', Buffer.alloc(0)),
    ]);
  }
}
