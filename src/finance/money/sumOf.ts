/** The amount of a document is that of its lines. */
export const sumOf = <Key extends string>(lines: readonly Record<Key, number>[], field: Key) =>
  lines.reduce((sum, line) => sum + line[field], 0);
