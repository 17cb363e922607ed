import {DateUtils} from '@/core/dates/DateUtils';
import type {DateFlag} from '@/core/dates/dateFlags';
import type {Params} from '@/core/net/SimpleHTTPService';
import {numbersOf} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {LineChartSeries} from './TLLineChart';

export const SALES_TREND_DATE_FLAGS: readonly DateFlag[] = ['past_month', 'past_year'];

/** Only whole years have a target, and the server adds them up by months. */
export function isPastYear({startDate, endDate}: Params) {
  const year = DateUtils.dateFlagToTimeInterval('past_year');
  return startDate === year.startDate && endDate === year.endDate;
}

export type SalesOfPeriod = {
  period: string;
  businessCostSum?: number;
  targetCostSum?: number;
  hisSameBusinessCostSum?: number;
};

/** The lines of what was sold, what was to be sold, and what was sold a year before. */
export function toTrendLines(rows: SalesOfPeriod[], params: Params): LineChartSeries[] {
  const line = (name: string, color: string, field: Exclude<keyof SalesOfPeriod, 'period'>) => ({
    name,
    color,
    data: rows.map((row) => ({x: row.period, y: numbersOf(row, field)[field]})),
  });
  return [
    line(t('business:sales_trend.actual'), '#2196F3', 'businessCostSum'),
    ...(isPastYear(params) ? [line(t('business:sales_trend.target'), '#22c55e', 'targetCostSum')] : []),
    line(t('business:sales_trend.same_period'), '#f97316', 'hisSameBusinessCostSum'),
  ];
}
