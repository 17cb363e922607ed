/** Decimals kept where a caller names none: enough for prices, sizes, quantities and percentages as typed. */
export const DEFAULT_FRACTION_DIGITS = 4;

/** Halves go away from zero, by the digits one sees: 1.005 is stored a little below itself, yet gives 1.01. */
export function round(value: number, fractionDigits = 0) {
  const shifted = Math.round(Number(`${numberToText(Math.abs(value))}e${fractionDigits}`));
  const rounded = Number(`${numberToText(shifted)}e${-fractionDigits}`);
  return Number.isFinite(rounded) ? Math.sign(value) * rounded || 0 : value;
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

/** The number that a text begins with ("12.5kg" is 12.5), or nothing. */
export function leadingNumber(text?: string | number | null) {
  const number = Number.parseFloat(String(text ?? ''));
  return Number.isFinite(number) ? number : undefined;
}

/** A text or number as a number: what is empty or begins with no number counts as 0. */
export function toFloat(value?: string | number | null, fractionDigits = DEFAULT_FRACTION_DIGITS) {
  return round(leadingNumber(value) ?? 0, fractionDigits);
}
