/**
 * Builds two fonts: one of icons from open sets, with `src/ui/icons/AppIcons.ts`, and one of the function modules' icons,
 * which `moduleIcons/` draws, with `src/icons/moduleGlyphs.ts`. To add an icon, add its glyph here or there, then:
 *   npm install --no-save svg2ttf@6.1.0 svgpath@2.7.0 opentype.js@2.0.0 wawoff2@2.0.1 \
 *     @expo/vector-icons@15.1.1 @ant-design/icons-svg@4.6.0
 *   node --import tsx scripts/icons.mjs && npm ci
 */
import {readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import opentype from 'opentype.js';
import svg2ttf from 'svg2ttf';
import svgPath from 'svgpath';
import {compress} from 'wawoff2';
import {glyphs, tints, widths} from './moduleIcons/glyphs.ts';
import {toPath} from './moduleIcons/trace.ts';

/**
 * The glyphs of each set. `account-box` makes `AccountBoxIcon`; `Name=glyph` names it otherwise. The sets' licences
 * stand in src/assets/fonts/LICENSE.txt.
 */
const sets = {
  MaterialCommunityIcons: `
    account-box account alarm-light apps Attachment=paperclip BarCodeScan=barcode-scan book-edit-outline book-search-outline
    calendar-check calendar-clock calendar-edit calendar-end calendar calendar-minus calendar-plus calendar-start
    camera camera-off-outline car cellphone-remove chart-box CheckBoxBlankOutline=checkbox-blank-outline
    CheckBoxMarked=checkbox-marked check-circle CheckCircleO=check-circle-outline check
    CheckboxBlankCircleO=checkbox-blank-circle-outline Close=window-close database-alert-outline eye eye-off
    FileDocument=file-document-outline folder folder-open format-list-bulleted home information
    lightbulb-off-outline lightbulb-on-outline lock map-marker-outline new-box PlusCircleO=plus-circle-outline
    reload school server shield-account update warehouse`,
  AntDesign: `
    arrow-down arrow-left arrow-right arrow-up Back=rollback Clock=clock-circle CloseCircle=filled/close-circle
    CloseCircleO=close-circle copy customer-service down edit ExclamationCircle=filled/exclamation-circle filter
    MinusCircle=filled/minus-circle phone PlusCircle=filled/plus-circle QuestionCircleO=question-circle right save
    swap up`,
  MaterialIcons: 'add-circle-outline add error feedback mail-outline open-in-new route search',
  FontAwesome5Free: 'coffee coins map-marked-alt sort-amount-down sort-amount-up sort user-tie',
  FontAwesome: 'gear List=th-list',
  Feather: 'package settings',
  Ionicons: 'albums',
  drawn: 'arrow-long-down arrow-long-right arrow-long-up dots-two-horizontal',
};

/** Ours, in a square of 24: the set that has these shapes (Entypo) may not be mixed with the others. */
const drawn = {
  'arrow-long-down': 'M9.7 1h4.6v14.8h4.2L12 23l-6.5-7.2h4.2z',
  'arrow-long-right': 'M1 9.7v4.6h14.8v4.2L23 12l-7.2-6.5v4.2z',
  'arrow-long-up': 'M9.7 23h4.6V8.2h4.2L12 1 5.5 8.2h4.2z',
  'dots-two-horizontal':
    'M4.5 12a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0zM14.3 12a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0z',
};

const EM = 1024;
const ASCENT = 896; // seven eighths, as in most of the sets: an icon then stands well beside text

/** Fits a drawing into the font. It points down as in SVG; `middle` is the height that becomes the line's middle. */
function toGlyph(path, scale, middle, width = EM) {
  return {
    width: Math.round(width),
    path: svgPath(path)
      .translate(0, -middle)
      .scale(scale, -scale)
      .translate(0, ASCENT - EM / 2)
      .round(0)
      .toString(),
  };
}

const require = createRequire(import.meta.url);
const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const fontFiles = {FontAwesome5Free: 'FontAwesome5_Solid'};

function fontGlyphs(set) {
  const codes = require(`${vendor}/glyphmaps/${set}.json`);
  const file = readFileSync(require.resolve(`${vendor}/Fonts/${fontFiles[set] ?? set}.ttf`));
  const font = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.length));
  const {ascender, descender} = font.tables.hhea;
  const scale = EM / font.unitsPerEm;
  return (name) => {
    const glyph = font.charToGlyph(String.fromCodePoint(codes[name]));
    const path = glyph.getPath(0, 0, font.unitsPerEm).toPathData(2);
    return toGlyph(path, scale, -(ascender + descender) / 2, glyph.advanceWidth * scale);
  };
}

function antDesignGlyph(name) {
  const file = name.includes('/') ? name : `outlined/${name}`;
  const svg = readFileSync(require.resolve(`@ant-design/icons-svg/inline-svg/${file}.svg`), 'utf8');
  return toGlyph([...svg.matchAll(/ d="([^"]+)"/g)].map(([, path]) => path).join(''), 1, 512);
}

const readers = {
  AntDesign: () => antDesignGlyph,
  drawn: () => (name) => toGlyph(drawn[name], EM / 24, 12),
};

const inPascalCase = (name) => name.replace(/(^|-)(.)/g, (_, _dash, letter) => letter.toUpperCase());

const icons = Object.entries(sets)
  .flatMap(([set, names]) => {
    const read = (readers[set] ?? fontGlyphs)(set);
    return names
      .trim()
      .split(/\s+/)
      .map((entry) => {
        const [name, glyph] = entry.includes('=') ? entry.split('=') : [inPascalCase(entry), entry];
        return {name: `${name}Icon`, ...read(glyph)};
      });
  })
  .sort((a, b) => (a.name < b.name ? -1 : 1))
  .map((icon, i) => ({...icon, code: (0xe000 + i).toString(16)}));

/** Writes a font for phones, and the same for browsers as code that holds it. */
async function writeFont(name, glyphs, codeFile, description) {
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${name}" horiz-adv-x="${EM}">
<font-face font-family="${name}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
${glyphs.map(({name: glyph, code, width, path}) => `<glyph glyph-name="${glyph}" unicode="&#x${code};" horiz-adv-x="${width}" d="${path}"/>`).join('\n')}
</font></defs></svg>`;
  const {buffer} = svg2ttf(font, {
    ts: 0, // the same icons give the same file
    copyright: 'See LICENSE.txt beside this font',
    description,
  });
  writeFileSync(`src/assets/fonts/${name}.ttf`, buffer);
  const woff2 = Buffer.from(await compress(buffer));
  const variable = codeFile.match(/(\w+)\.ts/)[1];
  writeFileSync(
    codeFile,
    `/** The icon font for browsers, written by scripts/icons.mjs. */
export const ${variable} =
  'data:font/woff2;base64,${woff2.toString('base64')}';
`,
  );
  console.log(`${name}: ${glyphs.length} icons, ${buffer.length} bytes, ${woff2.length} in browsers`);
}

await writeFont('AppIcons', icons, 'src/ui/icons/iconFontFile.ts', 'Icons of open sets');
writeFileSync(
  'src/ui/icons/AppIcons.ts',
  `/** The app's icons, written by scripts/icons.mjs: add one there. */
import {createIcon} from './createIcon';

${icons.map(({name, code}) => `export const ${name} = createIcon('\\u${code}');`).join('\n')}
`,
);

/** Fits a module's drawing into a square. What is wider than high becomes smaller. */
function toModuleGlyph(drawing, width = EM) {
  const path = toPath(drawing, (width * 24) / EM);
  return toGlyph(path, EM / width, EM / 2);
}

// A pale shape takes no width: the glyph that is written after it lies over it.
const moduleIcons = Object.entries(glyphs).flatMap(([name, drawing]) => [
  {name, ...toModuleGlyph(drawing, widths[name])},
  ...(tints[name] ? [{name, ...toModuleGlyph(tints[name]), width: 0}] : []),
]);
moduleIcons.forEach((icon, i) => (icon.code = (0xe000 + i).toString(16)));

await writeFont('ModuleIcons', moduleIcons, 'src/icons/moduleFontFile.ts', 'Icons of function modules');
const charactersOf = (name) =>
  moduleIcons
    .filter((icon) => icon.name === name)
    .map(({code}) => `\\u${code}`)
    .join('');
writeFileSync(
  'src/icons/moduleGlyphs.ts',
  `/** The characters of the module icons, written by scripts/icons.mjs. A second one lies pale behind the first. */
export const moduleGlyphs = {
${Object.keys(glyphs)
  .map((name) => `  ${name}: '${charactersOf(name)}',`)
  .join('\n')}
};
`,
);
