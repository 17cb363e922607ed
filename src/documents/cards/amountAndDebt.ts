import {StringUtils} from '@/core/util/StringUtils';

type Owed = {cost?: number; debtCost?: number};

/** Behind the title of a plain card: what a bill costs, and in red what is owed on it. The titles have their colon. */
export const amountAndDebt = ({cost, debtCost}: Owed, amountTitle: string, debtTitle: string) => ({
  subTitle: amountTitle + (StringUtils.amountToString(cost) ?? ''),
  debt: debtCost ? debtTitle + (StringUtils.amountToString(debtCost) ?? '') : undefined,
});
