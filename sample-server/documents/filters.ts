import {textOf} from '../answers';
import type {Fields} from './KindData';

/** Tests of list filters. Each takes the text sent and gives the test of a row's value. */
type Test = (wanted: string) => (value: unknown, row: Fields) => boolean;

/** By request parameter: its test, and the field that it looks at. */
export type Filters = Record<string, [test: Test, field: string]>;

export const is: Test = (wanted) => (value) => textOf(value) === wanted;

export const contains: Test = (wanted) => (value) => textOf(value).includes(wanted);

/** One of several, joined by ",". */
export const among: Test = (wanted) => {
  const list = new Set(wanted.split(','));
  return (value) => list.has(textOf(value));
};

export const atLeast: Test = (wanted) => (value) => Number(value) >= Number(wanted);
export const atMost: Test = (wanted) => (value) => Number(value) <= Number(wanted);

/** Any of several labels, joined by "," on both sides. */
export const overlaps: Test = (wanted) => {
  const list = new Set(wanted.split(','));
  return (value) =>
    textOf(value)
      .split(',')
      .some((one) => list.has(one));
};

/** A staffer among those written as ";12:60;15:40;". */
export const shares: Test = (wanted) => (value) => textOf(value).includes(`;${wanted}:`);

/** Dates compare as texts; a time on the last day still belongs to it. */
export const from: Test = (wanted) => (value) => textOf(value) >= wanted.slice(0, 10);
export const until: Test = (wanted) => (value) => {
  const date = textOf(value).slice(0, 10);
  return date !== '' && date <= wanted.slice(0, 10);
};

/** Parameters that carry the very value of the field of their name. */
export const same = (fields: string): Filters =>
  Object.fromEntries(fields.split(' ').map((field) => [field, [is, field]]));
