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

/**
 * For a file that shows many texts of one subject: `const text = textsBelow('business:ye_wu_detail.fields')`, then
 * `text('order_date')`. The compiler knows these keys, too, and the values that a text wants.
 */
export const textsBelow =
  <Start extends string>(start: Start): TextsBelow<Start> =>
  (path: string, values?: Values) =>
    lookUpText(`${start}.${path}`, {values});
