/** Decimals kept where a caller names none: enough for prices, sizes, quantities and percentages as typed. */
export const DEFAULT_FRACTION_DIGITS = 4;

export class NumberUtils {
  /**
   * Rounds as on paper; it does not cut off. Halves go away from zero, by the digits one sees: 1.005 is stored a little
   * below itself, yet gives 1.01. A computer's product may miss the half in its 16th digit: 40.5 * 0.03 gives 1.22.
   */
  static truncateNumber(value: number, fractionDigits = 2) {
    // Servers write some numbers as texts.
    const exact = Number.isInteger(value) ? value : Number(Number(value).toPrecision(15));
    const shifted = Math.round(Number(`${numberToText(Math.abs(exact))}e${fractionDigits}`));
    const rounded = Number(`${numberToText(shifted)}e${-fractionDigits}`);
    return Number.isFinite(rounded) ? Math.sign(value) * rounded || 0 : value;
  }

  static toString(value: number, fractionDigits = DEFAULT_FRACTION_DIGITS) {
    return numberToText(NumberUtils.truncateNumber(value, fractionDigits));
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
    if (left === undefined || right === undefined) return undefined;
    return NumberUtils.truncateNumber(left * right, fractionDigits);
  }

  static convertToNumber(value: unknown) {
    if (typeof value === 'number') return value;
    return typeof value === 'string' ? leadingNumber(value, DEFAULT_FRACTION_DIGITS) || undefined : undefined;
  }
}

/** The shortest decimal text of a number, without exponent and thousands separators. */
export function numberToText(value: number) {
  const text = String(value);
  const [mantissa = '', exponent] = text.split('e');
  if (exponent === undefined) return text;
  const [whole = '', fraction = ''] = mantissa.replace('-', '').split('.');
  const point = whole.length + Number(exponent);
  const digits = whole + fraction;
  const plain = point > 0 ? digits.padEnd(point, '0') : `0.${'0'.repeat(-point)}${digits}`;
  return value < 0 ? `-${plain}` : plain;
}

/** The number that a text begins with ("12.5kg" is 12.5), or nothing. It is rounded where decimals are named. */
export function leadingNumber(text?: string | number | null, fractionDigits?: number) {
  const number = Number.parseFloat(String(text ?? ''));
  if (!Number.isFinite(number)) return undefined;
  return fractionDigits === undefined ? number : NumberUtils.truncateNumber(number, fractionDigits);
}
