import {DEFAULT_FRACTION_DIGITS} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {tidyText, toHalfWidth} from '@/core/util/tidyText';
import {writesDecimalComma} from '@/i18n/deviceLanguage';

/** Numbers keep 15 digits for certain, before and behind the point. */
const TOO_LARGE = 1e15;

const NUMBER_AND_UNIT = /^\s*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)[^\d万亿]*$/i;

/**
 * The rounded number that a text begins with, or nothing. A unit may follow ("12kg"), more digits may not: taking
 * "1,200" for 1, or "3万" for 3, would change what the user meant. So would a number with more digits than can be kept.
 */
export function readNumber(text: unknown, fractionDigits = DEFAULT_FRACTION_DIGITS) {
  const [, number] = NUMBER_AND_UNIT.exec(readTypedNumber(tidyText(toText(text)))) ?? [];
  if (number === undefined) return undefined;
  const decimals = Math.min(number.split('.')[1]?.length ?? 0, fractionDigits);
  const isExact = Math.abs(Number(number)) * 10 ** decimals < TOO_LARGE;
  return isExact ? StringUtils.toFloat(number, fractionDigits) : undefined;
}

/** What other rows may reckon with: as long as nobody can read the typed number, there is none. */
export const readNumberOrZero = (text?: string) => readNumber(text) ?? 0;

/** Something was typed, but nobody can read a number in it for certain. */
export const isUnclear = (text?: string) => Boolean(text?.trim()) && readNumber(text) === undefined;

/** A number as it was typed, in the signs that the rest of the app reads: "１２" is "12". */
export function readTypedNumber(text: string) {
  const plain = toHalfWidth(text);
  // Where people write "12,5", an iPhone's number pad has no point.
  return /^[^.,]*,[^.,]*$/.test(plain) && writesDecimalComma() ? plain.replace(',', '.') : plain;
}
