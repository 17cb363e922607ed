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

  getDefaultParams() {
    const {preset, startField, endField, isLimited} = this.options;
    return RequestParamsUtils.getDocumentListTimeIntervalParams(preset, startField, endField, isLimited);
  }

  createDropDown() {
    const {title, flags, preset, startField, endField, isLimited} = this.options;
    return new TimeIntervalQuickFilter(title, flags, preset, startField, endField, isLimited);
  }
}
