import type {Privilege} from '@/core/state/LoginData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';

/** The user's privileges, each group behind its heading. What stands in no group comes last, under one of its own. */
export function getSortedOperations(): Privilege[] {
  const all = LoginDataServiceUtils.getAllOperations();
  const grouped = all
    .filter(({pid}) => pid === 0)
    .flatMap((heading) => [heading, ...all.filter(({pid}) => pid === heading.id)]);
  const placed = new Set(grouped.map(({code}) => code));
  const others = all.filter(({code}) => !placed.has(code) && placed.add(code));
  if (!others.length) return grouped;
  const heading = {code: 'A', name: t('screens:operation_list.other'), pid: 0, id: 0, enabled: 'Y'};
  return [...grouped, heading, ...others];
}
