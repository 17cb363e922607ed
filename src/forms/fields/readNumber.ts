import {StringUtils} from '@/core/util/StringUtils';
import {toText} from '@/core/util/recordValues';

const NUMBER_THEN_NO_DIGIT = /^\s*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)\D*$/i;

/**
 * The rounded number that a typed text begins with, or nothing. A unit may follow ("12kg"), more digits may not:
 * taking "1,200" for 1 would change what the user meant.
 */
export function readNumber(text: unknown, fractionDigits?: number) {
  const [, number] = NUMBER_THEN_NO_DIGIT.exec(toText(text)) ?? [];
  return number === undefined ? undefined : StringUtils.toFloat(number, fractionDigits);
}
