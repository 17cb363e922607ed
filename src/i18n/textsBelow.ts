import type {TextKey, Texts, TextValues, Values} from './TextKey';
import {lookUpText} from './translate';

type PathBelow<Start extends string, Key> = Key extends `${Start}.${infer Path}` ? Path : never;
type KeyWithValues = {
  [Key in TextKey]: Texts[Key] extends `${string}{{${string}` ? Key : never;
}[TextKey];
type ValuesOf<Key> = Key extends TextKey ? TextValues<Texts[Key]> : never;

type TextsBelow<Start extends string> = {
  <Path extends PathBelow<Start, KeyWithValues>>(path: Path, ...values: ValuesOf<`${Start}.${Path}`>): string;
  (path: PathBelow<Start, Exclude<TextKey, KeyWithValues>>): string;
};

/** What the compiler complains of where no text begins like that: once, not at each of the texts. */
type NoTextBeginsLikeThis = {isMissing: true};
type HasNone<Start extends string> = [PathBelow<Start, TextKey>] extends [never] ? true : false;

/**
 * For a file that shows many texts of one subject: `const text = textsBelow('business:ye_wu_detail.fields')`, then
 * `text('order_date')`. The compiler knows these keys, too, and the values that a text wants.
 */
export function textsBelow<Start extends string>(
  start: HasNone<Start> extends true ? Start & NoTextBeginsLikeThis : Start,
): HasNone<Start> extends true ? (path: string, values?: Values) => string : TextsBelow<Start>;
export function textsBelow(start: string) {
  return (path: string, values?: Values) => lookUpText(`${start}.${path}`, {values});
}
