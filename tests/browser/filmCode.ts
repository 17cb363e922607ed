import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname} from 'node:path';
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
const MARGIN = 40;

/** Writes a film for Chromium's camera, in which a QR code is seen all the time. */
export async function filmCode(file: string, text: string) {
  const writer = readFileSync('node_modules/zxing-wasm/dist/writer/zxing_writer.wasm');
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(writer).buffer}});
  const {symbol, error} = await writeBarcode(text, {format: 'QRCode'});
  if (error) throw new Error(error);

  const picture = Buffer.alloc(WIDTH * HEIGHT, 255);
  const dot = Math.floor((HEIGHT - 2 * MARGIN) / symbol.height);
  for (let y = 0; y < symbol.height * dot; y++) {
    for (let x = 0; x < symbol.width * dot; x++) {
      const isDark = symbol.data[Math.floor(y / dot) * symbol.width + Math.floor(x / dot)] === 0;
      if (isDark) picture[(MARGIN + y) * WIDTH + MARGIN + x] = 0;
    }
  }
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420mpeg2\n`);
  mkdirSync(dirname(file), {recursive: true});
  writeFileSync(file, Buffer.concat([header, Buffer.from('FRAME\n'), picture, noColour]));
}
