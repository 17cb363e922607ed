import type {DateFlag} from '@/core/dates/dateFlags';

/** The date ranges that charts offer by name. */
export const DEFAULT_HOME_CHART_DATE_FLAGS: readonly DateFlag[] = [
  'today',
  'yesterday',
  'this_month',
  'last_month',
  'this_year',
  'last_year',
];

/** What a chart shows at first. */
export const DEFAULT_HOME_CHART_DATE_FLAG: DateFlag = 'this_month';

/** Output value is looked at by the week as well. */
export const DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS: readonly DateFlag[] = [
  'today',
  'yesterday',
  'this_week',
  'this_month',
  'last_month',
  'this_year',
  'last_year',
];
