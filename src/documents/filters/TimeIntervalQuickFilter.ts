import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {getDateFlagTranslation, type DateFlag} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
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

/** Documents that wait to be examined. */
export const DEFAULT_DATE_FLAG_DSH = DEFAULT_DATE_FLAG_WORKBENCH;
export const DEFAULT_DATE_FLAGS_DSH = DEFAULT_DATE_FLAGS_WORKBENCH;

/** What a worker has done. */
export const DEFAULT_DATE_FLAG_COMPLETED_TASK: DateFlag = 'today';
export const DEFAULT_DATE_FLAGS_COMPLETED_TASK = DEFAULT_DATE_FLAGS.filter(
  (flag) => flag !== 'unlimited' && flag !== 'last_year',
);

/** The days that a list covers. */
export class TimeIntervalQuickFilter extends DropDownMenuConfig {
  constructor(
    title: string,
    dateFlags = DEFAULT_DATE_FLAGS,
    defaultFlag: DateFlag = 'this_month',
    startDateFieldName = 'startDate',
    endDateFieldName = 'endDate',
    /** Whether the user's limit on old data holds for this list. */
    limitToEarliestData = true,
  ) {
    const earliest = limitToEarliestData ? minimumDateOfQueryData() : undefined;
    const flags = earliest ? TimeIntervalUtils.getValidDateFlags(dateFlags, undefined, earliest) : dateFlags;
    super(
      title,
      flags.map((flag) => {
        const {startDate, endDate} = DateUtils.dateFlagToTimeInterval(flag);
        const days = {[startDateFieldName]: startDate, [endDateFieldName]: endDate};
        return new DropDownMenuItem(getDateFlagTranslation(flag), days, flag === defaultFlag);
      }),
    );
  }
}
