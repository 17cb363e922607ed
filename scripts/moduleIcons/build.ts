/**
 * Draws the glyphs of the module icons and writes src/icons/moduleGlyphs.ts. To change one, change its drawing in
 * glyphs.ts, then: npx tsx scripts/moduleIcons/build.ts
 */
import {writeFileSync} from 'node:fs';
import {format, resolveConfig} from 'prettier';
import {glyphs, tints, widths} from './glyphs';
import {toPath} from './trace';

const file = 'src/icons/moduleGlyphs.ts';

async function main() {
  const lines = Object.entries(glyphs).map(([name, drawing]) => {
    const width = widths[name];
    const tint = tints[name];
    const entry = {
      d: toPath(drawing, ((width ?? 1024) * 24) / 1024),
      ...(width && {width}),
      ...(tint && {tint: toPath(tint)}),
    };
    return `${name}: ${JSON.stringify(entry)},`;
  });
  const code = `/** The glyphs of the module icons, written by scripts/moduleIcons/build.ts: change them there. */
import type {ModuleGlyph} from './moduleIcons';

export const moduleGlyphs = {
${lines.join('\n')}
} satisfies Record<string, ModuleGlyph>;
`;
  writeFileSync(file, await format(code, {...(await resolveConfig(file)), filepath: file}));
  console.log(`${lines.length} glyphs, ${code.length} bytes`);
}

void main();
