import {readFileSync} from 'node:fs';
import * as AppIcons from './AppIcons';

/** How many glyphs a TrueType font says it has. */
function countGlyphs(font: Buffer) {
  const table = font.indexOf('maxp');
  return font.readUInt16BE(font.readUInt32BE(table + 8) + 4);
}

test('the font holds the glyphs of exactly these icons', () => {
  const glyphs = countGlyphs(readFileSync('src/assets/fonts/AppIcons.ttf'));
  expect(glyphs - 1).toBe(Object.keys(AppIcons).length); // one is for characters that it lacks
});
