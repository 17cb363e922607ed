import {DEFAULT_FRACTION_DIGITS, numberToText, round, toFloat} from './rounding';

export class NumberUtils {
  /** Rounds; it does not cut off. */
  static truncateNumber(value: number, fractionDigits = 2) {
    return round(value, fractionDigits);
  }

  static toString(value: number, fractionDigits = DEFAULT_FRACTION_DIGITS) {
    return numberToText(round(value, fractionDigits));
  }

  /** The width of one item of a grid whose items each have the margin on both sides. */
  static getGirdBoxItemWidth(columns: number, margin: number, width: number) {
    return Math.floor((width - margin * columns * 2) / columns);
  }

  static toPercentageString(ratio: unknown, fractionDigits = 0) {
    return typeof ratio === 'number' ? `${NumberUtils.toString(ratio * 100, fractionDigits)}%` : undefined;
  }

  /** The product, or nothing when a side is missing or a text without an amount. The number 0 is an amount. */
  static multiply(a: unknown, b: unknown, fractionDigits = 2) {
    const [left, right] = [NumberUtils.convertToNumber(a), NumberUtils.convertToNumber(b)];
    return left === undefined || right === undefined ? undefined : round(left * right, fractionDigits);
  }

  static convertToNumber(value: unknown) {
    if (typeof value === 'number') return value;
    return typeof value === 'string' ? toFloat(value) || undefined : undefined;
  }
}
