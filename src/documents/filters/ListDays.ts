import type {DateFlag} from '@/core/dates/dateFlags';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {
  DEFAULT_DATE_FLAG_WORKBENCH,
  DEFAULT_DATE_FLAGS_WORKBENCH,
  TimeIntervalQuickFilter,
} from './TimeIntervalQuickFilter';

type ListDaysOptions = {
  /** What these days are: order dates, say. */
  title: string;
  /** What the drop-down offers. */
  flags?: readonly DateFlag[];
  /** Where it stands when the list opens. */
  preset?: DateFlag;
  startField?: string;
  endField?: string;
  /** Whether the user's limit on old data holds for this list. */
  isLimited?: boolean;
};

/** The same ranges with all that lies ahead. */
const withoutEnd: Partial<Record<DateFlag, DateFlag>> = {
  last_30_days: 'since_30_days',
  last_90_days: 'since_90_days',
};

/** The days that a list covers, the last 30 unless it says otherwise, and the drop-down to choose others. */
export class ListDays {
  private readonly options: Required<ListDaysOptions>;

  constructor(options: ListDaysOptions) {
    this.options = {
      flags: DEFAULT_DATE_FLAGS_WORKBENCH,
      preset: DEFAULT_DATE_FLAG_WORKBENCH,
      startField: 'startDate',
      endField: 'endDate',
      isLimited: true,
      ...options,
    };
  }

  /** The days of what is still to be done. Some of it is dated ahead, so the list begins without a last day. */
  ofWhatWaits() {
    const {flags, preset} = this.options;
    return new ListDays({
      ...this.options,
      flags: flags.map((flag) => withoutEnd[flag] ?? flag),
      preset: withoutEnd[preset] ?? 'since_30_days',
    });
  }

  getDefaultParams() {
    const {preset, startField, endField, isLimited} = this.options;
    return RequestParamsUtils.getDocumentListTimeIntervalParams(preset, startField, endField, isLimited);
  }

  createDropDown() {
    const {title, flags, preset, startField, endField, isLimited} = this.options;
    return new TimeIntervalQuickFilter(title, flags, preset, startField, endField, isLimited);
  }
}
