import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {dateFlags, getDateFlagTranslation, type DateFlag} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
import type {Params} from '@/core/net/SimpleHTTPService';
import {toText} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {DEFAULT_DATE_FLAGS as FORM_DATE_FLAGS} from '@/forms/fields/FormFieldTimeInterval';
import {DropDownMenuConfig, DropDownMenuItem} from './DropDownMenuConfig';

type DateFlags = readonly DateFlag[];

export const DEFAULT_DATE_FLAGS: DateFlags = [...FORM_DATE_FLAGS, 'last_year'];

/** Most lists of documents. */
export const DEFAULT_DATE_FLAG_WORKBENCH: DateFlag = 'last_30_days';
export const DEFAULT_DATE_FLAGS_WORKBENCH: DateFlags = [
  'unlimited',
  'last_30_days',
  ...DEFAULT_DATE_FLAGS.slice(1),
];

/** Lists that the counters of the home screen open. */
export const DEFAULT_DATE_FLAG_HOME_INTEREST = DEFAULT_DATE_FLAG_WORKBENCH;
export const DEFAULT_DATE_FLAGS_HOME_INTEREST = DEFAULT_DATE_FLAGS_WORKBENCH;

/** What a worker has done. */
export const DEFAULT_DATE_FLAG_COMPLETED_TASK: DateFlag = 'today';
export const DEFAULT_DATE_FLAGS_COMPLETED_TASK = DEFAULT_DATE_FLAGS.filter(
  (flag) => flag !== 'unlimited' && flag !== 'last_year',
);

/** The days that a list covers. */
export class TimeIntervalQuickFilter extends DropDownMenuConfig {
  constructor(
    title: string,
    flags = DEFAULT_DATE_FLAGS,
    defaultFlag: DateFlag = 'this_month',
    private readonly startDateFieldName = 'startDate',
    private readonly endDateFieldName = 'endDate',
    /** Whether the user's limit on old data holds for this list. */
    limitToEarliestData = true,
  ) {
    const earliest = limitToEarliestData ? minimumDateOfQueryData() : undefined;
    const offered = earliest ? TimeIntervalUtils.getValidDateFlags(flags, undefined, earliest) : flags;
    super(
      title,
      offered.map((flag) => {
        const {startDate, endDate} = DateUtils.dateFlagToTimeInterval(flag);
        const days = {[startDateFieldName]: startDate, [endDateFieldName]: endDate};
        return new DropDownMenuItem(getDateFlagTranslation(flag), days, flag === defaultFlag);
      }),
    );
  }

  /** Days that have come along from a figure, or from the filter. */
  override describe(params: Params) {
    const start = toText(params[this.startDateFieldName]);
    const end = toText(params[this.endDateFieldName]);
    return new DropDownMenuItem(nameOf(start, end), {}, !start && !end);
  }
}

function nameOf(start: string, end: string) {
  if (!start && !end) return getDateFlagTranslation('unlimited');
  const flag = DateUtils.getDateFlag(Object.keys(dateFlags) as DateFlag[], start, end);
  if (flag) return getDateFlagTranslation(flag);
  const year = DateUtils.getNowDate('YYYY');
  const format = [start, end].every((day) => !day || day.startsWith(year)) ? 'MM-DD' : 'YY-MM-DD';
  const short = (day: string) => day && DateUtils.dateToString(day, format);
  if (!end) return t('business:date_range.since', {day: short(start)});
  return start === end ? short(start) : `${short(start)} ~ ${short(end)}`;
}
