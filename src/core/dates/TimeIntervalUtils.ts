import type {DateFlag} from './dateFlags';
import {DateUtils, type DateValue} from './DateUtils';
import {dayjs} from './dayjs';

/** A record that holds, among other things, a first and a last day: "YYYY-MM-DD", or nothing. */
type Values = Readonly<Record<string, unknown>> | null;

/** Date ranges while a user edits or chooses them. */
export class TimeIntervalUtils {
  /**
   * The range after one end moved to another day. The other end gives way: it never lies behind, nor too far off. A
   * range without an end keeps none.
   */
  static getNextTimeIntervalParams(
    date: DateValue,
    edited: 'startDate' | 'endDate',
    values?: Values,
    startName = 'startDate',
    endName = 'endDate',
    maximumDays = 0,
  ): Record<string, string | undefined> {
    const editsStart = edited === 'startDate';
    const hasNoEnd = editsStart && dateText(values?.[startName]) && !dateText(values?.[endName]);
    const day = dayjs(date).startOf('day');
    const other = dayjs(dateText(values?.[editsStart ? endName : startName]) ?? date).startOf('day');
    const days = editsStart ? other.diff(day, 'day') : day.diff(other, 'day');
    const allowedDays = Math.min(Math.max(days, 0), maximumDays > 0 ? maximumDays : Infinity);

    const [start, end] = editsStart
      ? [day, day.add(allowedDays, 'day')]
      : [day.subtract(allowedDays, 'day'), day];
    return {
      [startName]: DateUtils.dateToString(start.toDate()),
      [endName]: hasNoEnd ? undefined : DateUtils.dateToString(end.toDate()),
    };
  }

  /** Which of the flags the values show, or -1. Without dates that is "unlimited". */
  static getSelectedDateFlagIndex(
    flags: readonly DateFlag[],
    values?: Values,
    startName = 'startDate',
    endName = 'endDate',
  ) {
    const [start, end] = [dateText(values?.[startName]), dateText(values?.[endName])];
    const selected = start || end ? DateUtils.getDateFlag(flags, start, end) : 'unlimited';
    return selected ? flags.indexOf(selected) : -1;
  }

  /** The flags that lie within all limits given, or the fallback when none does. */
  static getValidDateFlags(
    flags: readonly DateFlag[],
    latestEnd?: Date,
    earliestStart?: Date,
    maximumDays = 0,
    fallback: DateFlag[] = ['today'],
  ) {
    const valid = flags.filter((flag) => {
      const {startDate, endDate} = DateUtils.dateFlagToDate(flag);
      const days = startDate && endDate ? dayjs(endDate).diff(startDate, 'day') : Infinity;
      return (
        (!latestEnd || (endDate && endDate <= latestEnd)) &&
        (!earliestStart || (startDate && startDate >= earliestStart)) &&
        (maximumDays <= 0 || days <= maximumDays)
      );
    });
    return valid.length > 0 ? valid : fallback;
  }
}

const dateText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
