import {t} from '@/i18n/translate';

export type Part = string | number | null | undefined;

/** Joins two values of which either may be missing: then the other stands alone. */
export const joiner =
  (separator: string, end = '') =>
  (first?: Part, second?: Part) =>
    first && second ? `${first}${separator}${second}${end}` : `${first || second || ''}` || undefined;

const withParentheses = joiner('(', ')');

export const bankNameWithAccountName = withParentheses;

export function nameWithDepartment(name?: Part, department?: Part) {
  const isNameless = department && !name;
  return withParentheses(isNameless ? t('business:document_status.anonymous') : name, department);
}
