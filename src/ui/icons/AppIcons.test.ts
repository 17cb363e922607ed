import {readFileSync} from 'node:fs';
import {moduleGlyphs} from '@/icons/moduleGlyphs';
import * as AppIcons from './AppIcons';

/** How many glyphs a TrueType font says it has. */
function countGlyphs(font: Buffer) {
  const table = font.indexOf('maxp');
  return font.readUInt16BE(font.readUInt32BE(table + 8) + 4);
}

test.each([
  ['AppIcons', Object.keys(AppIcons)],
  ['ModuleIcons', Object.values(moduleGlyphs).join('').split('')],
])('the font %s holds the glyphs of exactly these icons', (name, icons) => {
  const glyphs = countGlyphs(readFileSync(`src/assets/fonts/${name}.ttf`));
  expect(glyphs - 1).toBe(icons.length); // one is for characters that it lacks
});
