import {StringUtils} from '@/core/util/StringUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {CardAmount} from './TLGenericListItemAmount';

type Owed = {examined?: string; cost?: number; adjustCost?: number; debtCost?: number};
type Titles = {amount: string; adjustment?: string; debt: string};

/** The figures on a card: what a bill comes to and, once it is examined, what is still owed on it, in red. */
export function billAmounts({examined, cost, adjustCost, debtCost}: Owed, titles: Titles): CardAmount[] {
  const {amount, adjustment, debt} = titles;
  const total = {title: amount, desc: StringUtils.amountToString(cost)};
  if (examined !== 'Y') return [total];
  return [
    total,
    ...(adjustment ? [{title: adjustment, desc: StringUtils.amountToString(adjustCost)}] : []),
    {
      title: debt,
      desc: StringUtils.amountToString(debtCost),
      descColor: colorSchemeToColor('danger', 500),
    },
  ];
}
