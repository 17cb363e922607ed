import {t} from '@/i18n/translate';
import {NumberUtils} from '../util/NumberUtils';
import {dateFlags, type DateFlag, type TimeInterval} from './dateFlags';
import {dayjs} from './dayjs';

/** A date as people and servers hand it over: a text ("YYYY-MM-DD" is local midnight), milliseconds or a moment. */
export type DateValue = string | number | Date;

type Maybe<Value> = Value | null | undefined;

const DATE = 'YYYY-MM-DD';

/** Servers also send an empty text for a date that is missing. */
const isGiven = (date: Maybe<DateValue>): date is DateValue =>
  date !== undefined && date !== null && date !== '';

/** Dates and times in the phone's time zone. */
export class DateUtils {
  static getNowDate(format = DATE) {
    return dayjs().format(format);
  }

  static createTimestamp() {
    return DateUtils.getNowDate('YYYY-MM-DD HH:mm:ss');
  }

  static millisecondsToDateString(milliseconds: Maybe<DateValue>, format = DATE) {
    return isGiven(milliseconds) ? dayjs(milliseconds).format(format) : undefined;
  }

  /** A missing date stands for now. */
  static dateToString(date?: Maybe<DateValue>, format = DATE) {
    return dayjs(isGiven(date) ? date : undefined).format(format);
  }

  static formatDateString(date?: Maybe<DateValue>, format = DATE) {
    return DateUtils.dateToString(date, format);
  }

  /** "unlimited" gives both fields without a value: laid over other parameters they take the old dates away. */
  static dateFlagToTimeInterval(flag: DateFlag, now?: DateValue): TimeInterval {
    const {startDate, endDate} = DateUtils.dateFlagToDate(flag, now);
    return {
      startDate: DateUtils.millisecondsToDateString(startDate),
      endDate: DateUtils.millisecondsToDateString(endDate),
    };
  }

  /** A name that is no flag limits nothing. */
  static dateFlagToDate(flag: DateFlag, now?: DateValue): {startDate?: Date; endDate?: Date} {
    const [start, end] = (dateFlags[flag] ?? dateFlags.unlimited)(dayjs(now));
    return {startDate: start?.toDate(), endDate: end?.toDate()};
  }

  /** The hours between two times, in words. */
  static getTakeTime(start: Maybe<DateValue>, end: Maybe<DateValue>) {
    if (!isGiven(start) || !isGiven(end) || dayjs(start).isAfter(end)) return undefined;
    const hours = NumberUtils.truncateNumber(dayjs(end).diff(start, 'minute') / 60);
    return t('business:date_utils.take_time', {hours});
  }

  /** What the two days were called at the given time, which is now unless it is said. */
  static getDateFlag(
    flags: readonly DateFlag[],
    startDate: Maybe<string>,
    endDate: Maybe<string>,
    now?: DateValue,
  ) {
    if (!startDate || !endDate) return undefined;
    return flags.find((flag) => {
      const interval = DateUtils.dateFlagToTimeInterval(flag, now);
      return interval.startDate === startDate && interval.endDate === endDate;
    });
  }
}
