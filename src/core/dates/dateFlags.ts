import type {Dayjs, ManipulateType} from 'dayjs';
import {t} from '@/i18n/translate';

/** First and last day, "YYYY-MM-DD". */
export type TimeInterval = {startDate?: string; endDate?: string};

type Range = [start?: Dayjs, end?: Dayjs];

/** All of a day, week, month or year: the current one, or the one so many before (−) or after it. */
const whole =
  (unit: ManipulateType, offset = 0) =>
  (now: Dayjs): Range => {
    const moment = now.add(offset, unit);
    return [moment.startOf(unit), moment.endOf(unit)];
  };

/** Whole days, today being the first. */
const next =
  (days: number) =>
  (now: Dayjs): Range => [now.startOf('day'), now.add(days - 1, 'day').endOf('day')];

/** Up to this very moment. */
const back =
  (count: number, unit: 'day' | 'month' = 'day') =>
  (now: Dayjs): Range => [now.subtract(count, unit), now];

/** From so many days ago on, with all that lies ahead. */
const since =
  (days: number) =>
  (now: Dayjs): Range => [now.subtract(days, 'day')];

/** The date ranges that a user can choose by name. */
export const dateFlags = {
  unlimited: () => [],
  yesterday: whole('day', -1),
  today: whole('day'),
  tomorrow: whole('day', 1),
  this_week: whole('week'),
  this_month: whole('month'),
  last_month: whole('month', -1),
  next_month: whole('month', 1),
  this_year: whole('year'),
  last_year: whole('year', -1),
  next_3_days: next(3),
  next_7_days: next(7),
  past_month: back(1, 'month'),
  past_year: back(366),
  last_half_year: back(180),
  last_30_days: back(30),
  last_60_days: back(60),
  last_90_days: back(90),
  last_180_days: back(180),
  last_360_days: back(360),
  last_9999_days: back(9999),
  since_30_days: since(30),
  since_90_days: since(90),
} satisfies Record<string, (now: Dayjs) => Range>;

export type DateFlag = keyof typeof dateFlags;

export function getDateFlagTranslation(flag: DateFlag) {
  return t(`business:date_flags.${flag}`);
}

export function getDateFlagOptions(flags: readonly DateFlag[]) {
  return flags.map((flag) => ({value: flag, label: getDateFlagTranslation(flag)}));
}
