import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';

/** A share of a sum of money, as the server has it. */
export type PieChartSourceItem = {name: string; value: number};

export type PieChartItem = {
  /** The size of the slice: never negative. */
  value: number;
  oneLineLabel: string;
  /** Per cent and amount besides. */
  twoLineLabel: string;
};

/** Below this part of the whole a share is small. Small ones are put together until they reach the second. */
const SMALL = 0.02;
const TOGETHER = 0.1;

/** The slices of a pie: the many small ones become one, which comes first. */
export function getPieChartItems(sources: PieChartSourceItem[]): PieChartItem[] {
  const shares = sources
    .filter(({value}) => value !== 0)
    .map(({name, value}) => ({name, amount: value, size: Math.abs(value)}));
  const total = sumOf(shares);
  return (shares.length > 2 ? joinSmallOnes(shares, total) : shares).map(({name, amount, size}) => ({
    value: size,
    oneLineLabel: name,
    twoLineLabel: `${name}\n${DocumentContentUtils.getPercentage(size, total, 2)}(${StringUtils.readableAmount(amount)})`,
  }));
}

type Share = {name: string; amount: number; size: number};

const sumOf = (shares: Share[]) => shares.reduce((sum, {size}) => sum + size, 0);

function joinSmallOnes(shares: Share[], total: number): Share[] {
  const sorted = shares.toSorted((one, other) => one.size - other.size);
  const [smallSize, enough] = [Math.round(total * SMALL), Math.round(total * TOGETHER)];
  let count = 0;
  while (sorted[count]!.size < smallSize && sumOf(sorted.slice(0, count)) < enough) count++;
  if (count === 0) return sorted;
  const size = sumOf(sorted.slice(0, count));
  return [{name: t('components:pie_chart.other'), amount: size, size}, ...sorted.slice(count)];
}
