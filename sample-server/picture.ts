import {crc32, deflateSync} from 'node:zlib';

/** Pictures for staff, materials and orders: a framed plate whose colour follows from its name. */

const WIDTH = 320;
const HEIGHT = 240;
const FRAME = 24;

function chunk(type: string, data: Buffer) {
  const named = Buffer.concat([Buffer.from(type), data]);
  const size = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([size, named, sum]);
}

export function drawPicture(name: string) {
  const hash = crc32(name);
  const colour = [hash, hash >> 8, hash >> 16].map((part) => 60 + (part & 127));
  const palette = Buffer.from([...colour, ...colour.map((part) => part + 60)]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  header.set([8, 3], 8); // 8 bits a point, each the number of a colour of the palette

  const line = (edge: boolean) =>
    // The first byte of a line is its filter: none.
    [0, ...Array.from({length: WIDTH}, (_, x) => (edge || x < FRAME || x >= WIDTH - FRAME ? 0 : 1))];
  const lines = Array.from({length: HEIGHT}, (_, y) => line(y < FRAME || y >= HEIGHT - FRAME));
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(Buffer.from(lines.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
