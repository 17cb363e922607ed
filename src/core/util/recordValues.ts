import {numberToText} from './NumberUtils';
import {StringUtils} from './StringUtils';

/** Between records of the server, which may leave out anything or send null, and what forms hold. */

/** What a text box shows: a number in plain digits, and nothing as an empty text. */
export function toText(value: unknown) {
  if (typeof value === 'number') return numberToText(value);
  return typeof value === 'string' ? value : '';
}

type KeysOf<Row, Value> = {
  [Key in keyof Row]-?: NonNullable<Row[Key]> extends Value ? Key : never;
}[keyof Row];

/** These values of a record as a server saves them: numbers, also where the user typed one, and 0 for nothing. */
export function numbersOf<Row extends object, Key extends KeysOf<Row, number | string>>(
  row: Row,
  ...keys: Key[]
) {
  const numbers = keys.map((key) => [key, StringUtils.toFloat(row[key] as number | string | undefined)]);
  return Object.fromEntries(numbers) as Record<Key, number>;
}

/** The same for texts, with "" for nothing. */
export function textsOf<Row extends object, Key extends KeysOf<Row, string>>(row: Row, ...keys: Key[]) {
  return Object.fromEntries(keys.map((key) => [key, toText(row[key])])) as Record<Key, string>;
}

/** What is left of an amount that is delivered, issued or received in parts; nothing once all of it is. */
export function remaining(wanted?: number | null, done?: number | null, fractionDigits?: number) {
  const rest = StringUtils.toFloat((wanted ?? 0) - (done ?? 0), fractionDigits);
  return rest > 0 ? rest : undefined;
}
