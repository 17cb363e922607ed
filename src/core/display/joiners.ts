export type Part = string | number | null | undefined;

/** Joins two values of which either may be missing: then the other stands alone. */
const joiner =
  (separator: string, end = '') =>
  (first?: Part, second?: Part) =>
    first && second ? `${first}${separator}${second}${end}` : `${first || second || ''}` || undefined;

export const withBlank = joiner(' ');
export const withSlash = joiner(' / ');
export const withParentheses = joiner('(', ')');
