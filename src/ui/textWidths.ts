import type {ReactNode} from 'react';
import {PixelRatio, useWindowDimensions} from 'react-native';

/** Has no width itself. */
const MAY_BREAK = '\u200b';

/** Keeps what stands at its sides on one line, and has no width itself. */
export const WORD_JOINER = '\u2060';

/** Lets lines also end behind a slash or comma and before a bracket: "Transfer/Withdrawal" is too long for a narrow place. */
export const withBreaks = (text: string) => text.replace(/[/,](?=\S)|\S(?=\()/g, `$&${MAY_BREAK}`);

/** Keeps figures on one line with their units: a line could end before any Chinese sign. */
export const withWholeUnits = (text: string) => text.replace(/\d(?=[\u2e80-\uffff])/g, `$&${WORD_JOINER}`);

/** The limit for a text that has so many lines: larger letters need more, also as what stands beside it grows. */
export const getLinesOf = (count: number) => Math.ceil(count * PixelRatio.getFontScale() ** 2);

/** How much smaller a text may be written at most: half its size, and no larger for those who have large letters. */
export const getSmallestScale = () => 0.5 / Math.max(1, PixelRatio.getFontScale());

/** The same for texts that are better cut than too small to read. */
export const getReadableScale = (fontSize: number) =>
  READABLE / fontSize / Math.max(1, PixelRatio.getFontScale());

/** How many lines a text that gets smaller may take: a single word has one, or it would be broken instead. */
export const getLinesFor = (text: ReactNode, numberOfLines: number) =>
  typeof text === 'string' && /^\w+$/.test(text) ? 1 : numberOfLines;

const measure = (text: string, latinScale: number) =>
  Array.from(text.replaceAll(MAY_BREAK, '')).reduce(
    (width, letter) => width + (letter > '\u2e80' ? 1 : latinWidth(letter) * latinScale),
    0,
  );

/** How wide a text is in letters of size 1. An estimate: a Chinese sign is as wide as high, most letters half of that. */
export const getTextWidth = (text: string) => measure(text, 1);

/** The same in bold letters. Chinese signs are as wide as ever. */
const getBoldWidth = (text: string) => measure(text, 1.1);

const latinWidth = (letter: string) =>
  /[MWmw%]/.test(letter)
    ? 0.9
    : /[A-Z]/.test(letter)
      ? 0.7
      : /[0-9¥]/.test(letter)
        ? 0.62
        : /[fijlrt ().,:'-]/.test(letter)
          ? 0.3
          : 0.56;

/** How wide a bold text must be at least, in letters of size 1: its words stay whole, and Chinese is no column of signs. */
export const getLeastBoldWidth = (text: string) =>
  Math.max(Math.min(getBoldWidth(text), FEW_SIGNS), ...(text.match(PIECES) ?? []).map(getBoldWidth));

const FEW_SIGNS = 6;

type Room = {
  /** Of each text's place. */
  width: number;
  /** The most lines that a text may take. */
  lines: number;
  /** The size where there is room enough. */
  fontSize: number;
  isBold?: boolean;
};

/**
 * One letter size for texts that stand side by side, at which each of them keeps its words whole. Shrunk by themselves
 * they would all have different sizes, down to one that nobody can read.
 */
export function useCommonFontSize(texts: readonly string[], room: Room) {
  return getFontSize(texts, room, useWindowDimensions().fontScale);
}

function getFontSize(texts: readonly string[], {width, fontSize, ...text}: Room, fontScale: number) {
  return Math.min(fontSize, width / widestOf(texts, text) / fontScale);
}

function widestOf(texts: readonly string[], {lines, isBold}: Pick<Room, 'lines' | 'isBold'>) {
  const widthOf = isBold ? getBoldWidth : getTextWidth;
  return Math.max(1, ...texts.map((text) => widthInLines(lines, text.match(PIECES) ?? [], widthOf)));
}

/** How wide a place must be for each of the texts. */
export function useNeededWidth(texts: readonly string[], {fontSize, ...text}: Omit<Room, 'width'>) {
  return widestOf(texts, text) * fontSize * useWindowDimensions().fontScale;
}

/** What is pressed is read in passing: it needs larger letters than a label. */
const READABLE_IN_PASSING = 12;

/** The size of each text, mostly the common one. Where that is hard to read, only texts that need it are so small. */
export function useReadableFontSize(texts: readonly string[], room: Room) {
  const {fontScale} = useWindowDimensions();
  const fontSize = Math.min(
    room.fontSize,
    Math.max(useCommonFontSize(texts, room), READABLE_IN_PASSING / fontScale),
  );
  return (text: string) => getFontSize([text], {...room, fontSize}, fontScale);
}

/** In points, before the system's own text scale. Smaller letters are hard to read. */
export const READABLE = 10;

/** One letter size for short texts side by side, in two lines where it would be too small in one. */
export function useCommonLook(texts: readonly string[], {width, fontSize}: Omit<Room, 'lines'>) {
  const inOneLine = useCommonFontSize(texts, {width, lines: 1, fontSize});
  const inTwoLines = useCommonFontSize(texts, {width, lines: 2, fontSize});
  return inOneLine < READABLE
    ? {numberOfLines: 2, fontSize: inTwoLines}
    : {numberOfLines: 1, fontSize: inOneLine};
}

/** A line can break after each Chinese sign, and between other words. None begins with a colon or a comma. */
const PIECES = /([\u2e80-\uffff]|[^\s\u200b\u2e80-\uffff]+)[：，、）]*[\s\u200b]*/g;

/** The width that the pieces need when they are spread well over so many lines. */
function widthInLines(lines: number, pieces: string[], widthOf: (text: string) => number): number {
  const widthOfLine = (some: string[]) => widthOf(some.join('').trimEnd());
  const ends = lines > 1 ? pieces.slice(1).map((_, index) => index + 1) : [];
  return Math.min(
    widthOfLine(pieces),
    ...ends.map((end) =>
      Math.max(widthOfLine(pieces.slice(0, end)), widthInLines(lines - 1, pieces.slice(end), widthOf)),
    ),
  );
}
