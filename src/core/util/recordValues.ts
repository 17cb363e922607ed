import {leadingNumber, numberToText, NumberUtils} from './NumberUtils';
import {StringUtils} from './StringUtils';

/** Between records of the server, which may leave out anything or send null, and what forms hold. */

/**
 * The record, with its lines, without their nulls: what has not been set then counts as missing, and every reader's
 * default holds.
 */
export function withoutNulls<Row extends object>(row: Row | null): Row {
  const set = Object.entries(row ?? {}).filter(([, value]) => value !== null);
  return Object.fromEntries(set.map(([key, value]) => [key, withoutInnerNulls(value)])) as Row;
}

function withoutInnerNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutInnerNulls);
  return typeof value === 'object' ? withoutNulls(value) : value;
}

/** What a text box shows: a number in plain digits, and nothing as an empty text. */
export function toText(value: unknown) {
  if (typeof value === 'number') return numberToText(value);
  return typeof value === 'string' ? value : '';
}

type KeysOf<Row, Value> = {
  [Key in keyof Row]-?: NonNullable<Row[Key]> extends Value ? Key : never;
}[keyof Row];

/**
 * These values of a record as a server saves them: numbers, also where the user typed one, and 0 for nothing. They keep
 * all their decimals: a form has rounded what was typed, and what nobody edited goes back as it is stored.
 */
export function numbersOf<Row extends object, Key extends KeysOf<Row, number | string>>(
  row: Row,
  ...keys: Key[]
) {
  const numbers = keys.map((key) => [key, leadingNumber(row[key] as number | string | undefined) ?? 0]);
  return Object.fromEntries(numbers) as Record<Key, number>;
}

/** The same for texts, with "" for nothing. */
export function textsOf<Row extends object, Key extends KeysOf<Row, string>>(row: Row, ...keys: Key[]) {
  return Object.fromEntries(keys.map((key) => [key, toText(row[key])])) as Record<Key, string>;
}

/** As on paper: for a computer 3 times 4.1 is 12.299999999999999. An amount and a price have four decimals each. */
const withoutTraces = (cost: number) => NumberUtils.truncateNumber(cost, 8);

/** What so much of something costs. */
export const costOf = (amount: number, unitPrice: number) => withoutTraces(amount * unitPrice);

type Summands<Key extends string> = readonly Partial<Record<Key, number | null>>[] | null;

/**
 * What the lines of a document come to: `sumOf(items, 'cost')`. Servers leave such numbers out, and write some as texts,
 * which a plus would join.
 */
export const sumOf = <Key extends string>(lines: Summands<Key> | undefined, field: Key) =>
  withoutTraces((lines ?? []).reduce((sum, line) => sum + (leadingNumber(line[field]) ?? 0), 0));

/** What is left of an amount that is delivered, issued or received in parts; nothing once all of it is. */
export function remaining(wanted?: number | null, done?: number | null, fractionDigits?: number) {
  const rest = StringUtils.toFloat((wanted ?? 0) - (done ?? 0), fractionDigits);
  return rest > 0 ? rest : undefined;
}
