import type {TextKey} from './TextKey';
import {lookUpText} from './translate';

type PathBelow<Start extends string, Key = TextKey> = Key extends `${Start}.${infer Path}` ? Path : never;

/**
 * For a file that shows many texts of one subject: `const text = textsBelow('business:ye_wu_detail.fields')`, then
 * `text('order_date')`. The compiler knows these keys, too.
 */
export const textsBelow =
  <Start extends string>(start: Start) =>
  (path: PathBelow<Start>) =>
    lookUpText(`${start}.${path}`);
