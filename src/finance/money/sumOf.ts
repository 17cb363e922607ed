import {StringUtils} from '@/core/util/StringUtils';

/** The amount of a document is that of its lines, as on paper: a computer's own sum of 300.6 and -100.2 is a trace more. */
export const sumOf = <Key extends string>(lines: readonly Record<Key, number>[], field: Key) =>
  StringUtils.toFloat(lines.reduce((sum, line) => sum + line[field], 0));
