/*
 * Turns a picture path into a PNG that depends on nothing but that path and the built-in lists.
 * `drawPicture` looks in its cache, reads a subject and a number out of the path, seeds a Chance
 * with the path's checksum and hands both to the matching Draw function with a fresh Canvas. Those
 * functions only paint, and later shapes cover earlier ones, so a background comes first and the
 * shadow or glow of a thing before the thing itself. Coordinates are units of the 320 by 240
 * drawing, which the Canvas enlarges. Picks come from one Chance in turn, so adding or moving a
 * pick can change those after it.
 */
import {crc32} from 'node:zlib';
import {Chance} from '../company/Chance';
import {products} from '../company/catalogue';
import {createStaff} from '../company/people';
import {Canvas, HEIGHT, WIDTH} from './Canvas';
import {box, oval, polygon, stroke, word} from './shapes';

/** Pictures for the company's records: people, materials, and what it makes, delivers and puts up. */

type Draw = (canvas: Canvas, chance: Chance, id: number) => void;

/**
 * A name may use only letters that shapes.ts has outlines for. A single letter without one gives
 * NaN corners, the bounds of the word become NaN too, and then the whole word stays unpainted.
 */
const brands = ['CAFE', 'HOTEL', 'LUNA', 'NOVA', 'SALE', 'OPEN', 'ATLAS', 'OCEAN'];
/**
 * Six hex digits are needed, because the Canvas reads two each at places 1, 3 and 5.
 */
const colours = ['#e4572e', '#17bebb', '#f2a541', '#2e5eaa', '#5b8e7d', '#b3446c', '#3d405b'];
/**
 * Reaches the very border at full strength: the outermost point has its middle at 0.25, so its
 * distance is -0.25 and its opacity 0.5 + 0.25 × 2 = 1.
 */
const all = box(0, 0, WIDTH, HEIGHT);

/** Where something stands: it throws its shadow there. */
const floor = (left: number, right: number, y: number) =>
  stroke(6, [
    [left, y],
    [right, y],
  ]);

/**
 * Has to come before other shapes, since it fills the whole picture. It hands the canvas back so
 * that callers can go on painting; the same holds for `indoors`.
 */
const outdoors = (canvas: Canvas) =>
  canvas.paint(all, '#bfe0f5', '#eef6fb').paint(box(0, 196, WIDTH, 44), '#a9b0b7', '#8b939b');

const indoors = (canvas: Canvas) =>
  canvas.paint(all, '#f4efe8', '#e6ded2').paint(box(0, 200, WIDTH, 40), '#c8ab8a', '#b39371');

/** A shop with its sign over the door. */
const facade: Draw = (canvas, chance) => {
  // Picked once and kept, because the sign and the stripes below it share the colour.
  const colour = chance.pick(colours);
  outdoors(canvas)
    .paint(box(30, 30, 260, 170), chance.pick(['#e9e1d4', '#d8dee4', '#d9c5b2']))
    .paint(box(30, 48, 260, 46), colour)
    .paint(word(chance.pick(brands), 160, 58, 25, 5), '#ffffff')
    .paint(box(48, 112, 100, 70, 2), '#5b7c92', '#a9c6d6')
    .paint(box(224, 112, 46, 88, 2), '#5b7c92', '#a9c6d6')
    .paint(box(166, 112, 46, 70, 2), '#5b7c92', '#a9c6d6');
  // 13 stripes of 20 fill the 260 of the wall from 30 to 290. The even ones are coloured, so both
  // ends are.
  for (let stripe = 0; stripe < 13; stripe++)
    canvas.paint(box(30 + stripe * 20, 94, 20, 14), stripe % 2 ? '#ffffff' : colour);
};

const glowingLetters: Draw = (canvas, chance) => {
  // The glow is as strong inside the letters as at their edge, so the letters are painted over it
  // afterwards.
  const text = word(chance.pick(brands), 160, 82, 58, 11);
  canvas
    .paint(all, '#20262e', '#343d49')
    .glow(text, chance.pick(['#ffd27a', '#7fd8ff', '#ff9fb0']), 34)
    .paint(text, '#fffdf5');
};

const lightBox: Draw = (canvas, chance) => {
  // The arm ends at 120 while the disc begins at 178 - 68 = 110, so the disc hides the joint. The
  // inner oval of 60 leaves a coloured rim 8 wide.
  const disc = oval(178, 112, 68);
  canvas
    .paint(all, '#3b424c', '#5a626d')
    .paint(box(0, 106, 120, 9), '#16191d')
    .glow(disc, '#fff2c9', 42)
    .paint(disc, chance.pick(colours))
    .paint(oval(178, 112, 60), '#fffaf0', '#ffeec2')
    .paint(word(chance.pick(brands), 178, 100, 22, 5), '#3b424c');
};

const guideSign: Draw = (canvas, chance) => {
  indoors(canvas)
    .glow(floor(112, 208, 214), '#4c4030', 12, 0.5)
    .paint(box(118, 24, 84, 190, 4), '#2f3b47');
  for (let row = 0; row < 4; row++) {
    // Rows have their middles at 50, 88, 126 and 164. The arrow is one stroke of two ways, shaft
    // and head.
    const y = 50 + row * 38;
    canvas
      .paint(box(128, y - 12, 24, 24, 3), chance.pick(colours))
      .paint(
        stroke(
          3,
          [
            [134, y],
            [146, y],
          ],
          [
            [141, y - 5],
            [146, y],
            [141, y + 5],
          ],
        ),
        '#ffffff',
      )
      .paint(box(160, y - 6, 32, 4, 2), '#ffffff')
      .paint(box(160, y + 3, 20, 3, 1), '#9fb0c0');
  }
};

/**
 * Takes nothing from Chance, so the picture is the same for any path that leads here.
 */
const lightStrips: Draw = (canvas) => {
  canvas.paint(all, '#1d2127', '#2c323b');
  for (const y of [36, 84, 132, 180]) {
    const strip = stroke(5, [
      [20, y + 24],
      [160, y],
      [300, y + 24],
    ]);
    canvas.glow(strip, '#ffd9a0', 22).paint(strip, '#fffaf0');
  }
};

const billboard: Draw = (canvas, chance) => {
  // The posts start at 150 and the board ends at 156, so painting the board later hides their
  // tops.
  outdoors(canvas)
    .paint(box(76, 150, 10, 60), '#6b7580')
    .paint(box(234, 150, 10, 60), '#6b7580')
    .paint(box(28, 30, 264, 126, 2), '#56606a')
    .paint(box(34, 36, 252, 114), chance.pick(colours), '#20262e')
    .paint(oval(250, 70, 22), '#f7d774')
    .paint(word(chance.pick(brands), 140, 72, 40, 8), '#ffffff');
};

const poster: Draw = (canvas, chance) => {
  // The two picks for the coloured field are independent; when they agree, it has no gradient.
  indoors(canvas)
    .glow(box(104, 28, 112, 158), '#4c4030', 12, 0.5)
    .paint(box(104, 26, 112, 158), '#ffffff')
    .paint(box(110, 32, 100, 96), chance.pick(colours), chance.pick(colours))
    .paint(oval(160, 82, 28), '#fff3d6')
    .paint(word('SALE', 160, 140, 22, 5), '#3b424c')
    .paint(box(128, 170, 64, 4, 2), '#b8bec5');
};

const windowFilm: Draw = (canvas, chance) => {
  outdoors(canvas)
    .paint(box(30, 24, 260, 178, 3), '#4a5560')
    .paint(box(38, 32, 244, 162), '#7fa3b8', '#c4dce8')
    .paint(polygon([90, 32], [130, 32], [60, 194], [38, 194], [38, 152]), '#9dbccd')
    .paint(word(chance.pick(brands), 160, 74, 40, 8), '#ffffff')
    .paint(box(110, 134, 100, 5, 2), '#ffffff')
    .paint(box(126, 148, 68, 5, 2), '#ffffff');
};

const stand: Draw = (canvas, chance) => {
  indoors(canvas)
    .glow(floor(102, 218, 214), '#4c4030', 12, 0.5)
    .paint(box(104, 208, 112, 8, 3), '#7d858d')
    .paint(box(112, 18, 96, 190), chance.pick(colours), chance.pick(colours))
    .paint(word('NOVA', 160, 36, 18, 4), '#ffffff')
    .paint(oval(160, 110, 32), '#fff3d6')
    .paint(box(130, 164, 60, 5, 2), '#ffffff')
    .paint(box(138, 176, 44, 5, 2), '#ffffff');
};

const brochure: Draw = (canvas, chance) => {
  canvas
    .paint(all, '#d9b48c', '#c69d73')
    .glow(polygon([40, 70], [160, 58], [280, 70], [280, 196], [160, 184], [40, 196]), '#5a4026', 14, 0.6)
    .paint(polygon([40, 66], [160, 54], [160, 180], [40, 192]), '#ffffff', '#f1ece4')
    .paint(polygon([160, 54], [280, 66], [280, 192], [160, 180]), '#f4f0ea', '#e7e0d6')
    .paint(polygon([52, 78], [148, 68], [148, 122], [52, 132]), chance.pick(colours));
  // Each turn draws a line of text on both pages in a single stroke. For y = 140 the left one
  // climbs from 144 to 135 and the right one falls from 78 to 87, about as steep as the page
  // edges.
  for (const y of [140, 150, 160])
    canvas.paint(
      stroke(
        3,
        [
          [54, y + 4],
          [140, y - 5],
        ],
        [
          [176, y - 62],
          [262, y - 53],
        ],
      ),
      '#c3c8ce',
    );
};

const cards: Draw = (canvas, chance) => {
  const colour = chance.pick(colours);
  // The second shadow comes after the first card, so that it falls on that card.
  canvas
    .paint(all, '#59636e', '#434c56')
    .glow(box(50, 46, 170, 100, 4), '#14181c', 14)
    .paint(box(50, 42, 170, 100, 4), colour)
    .paint(word(chance.pick(brands), 135, 78, 28, 6), '#ffffff')
    .glow(box(104, 102, 170, 100, 4), '#14181c', 14)
    .paint(box(104, 98, 170, 100, 4), '#ffffff')
    .paint(box(118, 114, 26, 26, 4), colour);
  for (const y of [152, 164, 176]) canvas.paint(box(118, y, y === 152 ? 90 : 64, 5, 2), '#aab2ba');
};

/** By the id of the make type. */
const works: Record<number, Draw> = {
  4: glowingLetters,
  5: lightBox,
  6: facade,
  7: guideSign,
  8: lightStrips,
  9: billboard,
  10: poster,
  11: windowFilm,
  12: stand,
  13: brochure,
  14: cards,
};

const sheets = (canvas: Canvas, colour: string) => {
  // From the back sheet to the front one: the last, without an offset, lies on top.
  for (const [x, y] of [
    [24, 24],
    [12, 12],
    [0, 0],
  ] as const)
    canvas
      .glow(
        polygon([60 + x, 50 + y], [220 + x, 40 + y], [236 + x, 176 + y], [74 + x, 188 + y]),
        '#6f757c',
        8,
        0.5,
      )
      .paint(
        polygon([60 + x, 48 + y], [220 + x, 38 + y], [236 + x, 174 + y], [74 + x, 186 + y]),
        colour,
        '#ffffff',
      );
};

/**
 * A pen 84 wide gives a body with round ends, from 96 to 180 in height. The oval over its right
 * end is just as tall, 42 up and 42 down.
 */
const roll = (canvas: Canvas, colour: string) =>
  canvas
    .glow(floor(54, 266, 190), '#6f757c', 12, 0.6)
    .paint(
      stroke(84, [
        [86, 138],
        [234, 138],
      ]),
      colour,
      '#ffffff',
    )
    .paint(oval(234, 138, 30, 42), '#f5f5f5')
    .paint(oval(234, 138, 12, 17), '#8f969d');

const bottle = (canvas: Canvas, colour: string) =>
  canvas
    .glow(floor(108, 212, 204), '#6f757c', 12, 0.6)
    .paint(box(142, 28, 36, 30, 4), '#2b3036')
    .paint(box(112, 54, 96, 150, 14), '#f7f7f7', '#dfe3e7')
    .paint(box(112, 98, 96, 70), colour);

const lights = (canvas: Canvas) => {
  for (const y of [70, 120, 170]) {
    canvas
      .paint(
        stroke(4, [
          [20, y],
          [300, y],
        ]),
        '#c0392b',
      )
      .paint(box(110, y - 15, 100, 30, 6), '#ffffff');
    for (const x of [130, 160, 190])
      canvas.glow(oval(x, y, 6), '#ffe9a8', 14).paint(oval(x, y, 7), '#f5c542');
  }
};

const bars = (canvas: Canvas) => {
  for (const y of [50, 86, 122, 158])
    canvas
      .glow(polygon([30, y + 28], [290, y], [290, y + 22], [30, y + 50]), '#6f757c', 6, 0.6)
      .paint(polygon([30, y + 24], [290, y - 4], [290, y + 14], [30, y + 42]), '#eef1f4', '#8d97a1');
};

const inks: Record<string, string> = {青: '#1aa7d8', 品红: '#d6246e', 黄: '#f4cf1f', 黑: '#22262b'};
const boards: Record<string, string> = {
  透明: '#cfe6ee',
  乳白: '#f3efe4',
  红色: '#d63b32',
  银灰: '#aeb6bd',
  黑色: '#2b2f34',
};

/**
 * The name is cut at its spaces and the first part that is a key decides: with `boards`, "a 红色 b"
 * gives "#d63b32", while "红色b" is no key and gives `other`.
 */
const colourIn = (name: string, known: Record<string, string>, other: string) =>
  known[name.split(' ').find((part) => part in known) ?? ''] ?? other;

const material: Draw = (canvas, _chance, id) => {
  // Takes the id as a position counted from 1, so the order of `products` has to match the ids. An
  // id outside the list gives an empty name and no type, which ends in sheets of the default
  // colour.
  const {productName: name = '', productTypeId} = products[id - 1] ?? {};
  canvas.paint(all, '#fbfbfa', '#e8eaec');
  // The test for ink stands before the one for type 2; the other way round, ink of that type would
  // be drawn as a roll.
  if (productTypeId === 3) lights(canvas);
  else if (productTypeId === 4) bars(canvas);
  else if (name.includes('墨水')) bottle(canvas, colourIn(name, inks, '#888888'));
  else if (productTypeId === 2) roll(canvas, '#d5dbe0');
  else sheets(canvas, colourIn(name, boards, '#dfe3e6'));
};

/**
 * One of these characters anywhere in the name, or Emma, is enough for long hair. Without the g
 * flag `test` keeps no position between calls, so one pattern serves them all.
 */
const women = /[梅芳敏涵丽怡佳静晴]|Emma/;
const staff = createStaff();

const face: Draw = (canvas, chance, id) => {
  const skin = chance.pick(['#f6d3b5', '#eec39a', '#e0ac7e', '#f9dcc4']);
  const hair = chance.pick(['#2b2320', '#3d2b22', '#1f2328', '#6b4a2f']);
  const shirt = chance.pick(colours);
  const hasLongHair = women.test(staff.find((one) => one.id === id)?.stafferName ?? '');
  canvas.paint(all, chance.pick(['#dbe7f0', '#e9e2d6', '#dfe9de', '#efdfe2']));
  // Long hair hangs behind shoulders and neck, so it comes before them. Later the skin covers the
  // middle of the round hair, and the polygon lays a fringe over the forehead.
  if (hasLongHair) canvas.paint(box(104, 60, 112, 132, 50), hair);
  canvas
    .paint(oval(160, 252, 92, 66), shirt)
    .paint(box(142, 150, 36, 50, 16), skin)
    .paint(oval(160, 92, 54, 58), hair)
    .paint(oval(160, 112, 45, 54), skin)
    .paint(polygon([114, 98], [120, 66], [160, 52], [200, 66], [206, 98], [176, 78], [140, 80]), hair)
    .paint(oval(143, 114, 4, 5), '#2b2320')
    .paint(oval(177, 114, 4, 5), '#2b2320')
    .paint(
      stroke(3, [
        [147, 142],
        [154, 146],
        [166, 146],
        [173, 142],
      ]),
      '#b5574c',
    );
  // Three ways: left rim, bridge, right rim. Each rim repeats its first point to close. Their
  // middles, 143 and 177 across and 114 down, are those of the eyes, so both have to move
  // together.
  if (chance.happens(0.3))
    canvas.paint(
      stroke(
        2.5,
        [
          [131, 106],
          [155, 106],
          [155, 122],
          [131, 122],
          [131, 106],
        ],
        [
          [155, 111],
          [165, 111],
        ],
        [
          [165, 106],
          [189, 106],
          [189, 122],
          [165, 122],
          [165, 106],
        ],
      ),
      '#3b424c',
    );
};

const van: Draw = (canvas, chance) => {
  const colour = chance.pick(colours);
  outdoors(canvas)
    .glow(floor(38, 282, 206), '#30363c', 12, 0.7)
    .paint(box(34, 66, 176, 126, 8), '#ffffff', '#e4e8ec')
    .paint(polygon([206, 92], [248, 92], [284, 138], [290, 192], [206, 192]), '#ffffff', '#e4e8ec')
    .paint(polygon([216, 102], [243, 102], [268, 138], [216, 138]), '#4f6b7d', '#8fb0c2')
    .paint(box(34, 150, 254, 14), colour)
    .paint(word(chance.pick(brands), 122, 94, 30, 7), colour);
  // The wheels come last, because they overlap the lower edge of the body at 192.
  for (const x of [82, 242]) canvas.paint(oval(x, 192, 23), '#22262b').paint(oval(x, 192, 10), '#b9c0c7');
};

const parcel: Draw = (canvas) => {
  // The three sides meet at 160, 118. A corner that moves has to move in each polygon that shares
  // it, or a gap opens.
  indoors(canvas)
    .glow(floor(60, 260, 208), '#4c4030', 12, 0.6)
    .paint(polygon([64, 96], [160, 118], [160, 212], [64, 184]), '#c89a63')
    .paint(polygon([160, 118], [256, 96], [256, 184], [160, 212]), '#b58450')
    .paint(polygon([64, 96], [160, 74], [256, 96], [160, 118]), '#dcb27c')
    .paint(polygon([104, 87], [120, 83], [216, 105], [200, 109]), '#f1e2c6')
    .paint(polygon([180, 138], [232, 126], [232, 156], [180, 170]), '#ffffff');
};

const signature: Draw = (canvas, chance) => {
  // With `loops` at 0.9 the sideways swing makes up to 11 × 0.27 = 2.97 a step against a drift of
  // 1.9 to the right, so the pen runs back for part of each turn and closes a loop. The size
  // swells and shrinks between about 0.3 and 1.7 times `height`.
  const [loops, height] = [0.9 + chance.next() * 0.5, chance.whole(16, 28)];
  const line = Array.from({length: 100}, (_, step) => {
    const turn = step * 0.3 * loops;
    const size = height * (1 + 0.7 * Math.sin(step / 9));
    return [60 + step * 1.9 - Math.sin(turn) * 11, 118 + Math.cos(turn) * size] as const;
  });
  canvas.paint(all, '#ffffff').paint(stroke(3.5, line), '#22303f');
};

/** By the word that a picture's name begins with. The number behind it decides the rest. */
/** Looks like a code to pay with; no phone can read it. */
const paymentCode: Draw = (canvas, chance) => {
  const [side, size] = [8, 25];
  // The field is 8 × 25 = 200 on each side, which puts its corner at 60, 20.
  const [left, top] = [(WIDTH - side * size) / 2, (HEIGHT - side * size) / 2];
  canvas.paint(all, '#ffffff');
  const square = (x: number, y: number, width: number, colour = '#111111') =>
    canvas.paint(box(left + x * side, top + y * side, width * side, width * side), colour);
  // Counts the squares line by line: place 26 is column 1 of row 1.
  for (let place = 0; place < size * size; place++) {
    if (chance.happens(0.5)) square(place % size, Math.floor(place / size), 1);
  }
  // Painted after the random squares to cover them. Dark 7, white 5 and dark 3 inside each other
  // leave a ring one square wide around a solid middle.
  for (const [x, y] of [
    [0, 0],
    [size - 7, 0],
    [0, size - 7],
  ] as const) {
    square(x, y, 7);
    square(x + 1, y + 1, 5, '#ffffff');
    square(x + 2, y + 2, 3);
  }
};

const subjects: Record<string, Draw> = {
  paycode: paymentCode,
  staff: face,
  material,
  work: (canvas, chance, id) => (works[id] ?? facade)(canvas, chance, id),
  // The remainder keeps the key within 4 to 14, where `works` has no gaps: id 25 gives 4 + 3 = 7,
  // a guide sign.
  design: (canvas, chance, id) => (works[4 + (id % 11)] ?? facade)(canvas, chance, id),
  van,
  parcel,
  signature,
  letters: glowingLetters,
  acrylic: lightBox,
};

/**
 * Finished files by full path. Callers share the stored Buffer, so nobody may write into it.
 */
const drawn = new Map<string, Buffer>();

/** "/pictures/van-12.png" always gives the same van. A name that says nothing gives a shop. */
export function drawPicture(path: string) {
  const known = drawn.get(path);
  if (known) return known;
  // Only the last part of the path counts: "/pictures/van-12.png" gives "van" and "12". Without
  // digits the id becomes 0; without any match it is NaN and the subject is empty, which leads to
  // `facade`.
  const [, subject = '', id] = /\/([a-z]+)-?(\d*)[^/]*$/.exec(path) ?? [];
  const canvas = new Canvas();
  // The seed covers the whole path, folder and ending included, so the same van under another
  // folder may look different.
  (subjects[subject] ?? facade)(canvas, new Chance(crc32(path)), Number(id));
  const picture = canvas.toPng();
  drawn.set(path, picture);
  return picture;
}
