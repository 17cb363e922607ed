import type {DateFlag} from '@/core/dates/dateFlags';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {DEFAULT_HOME_CHART_DATE_FLAG, DEFAULT_HOME_CHART_DATE_FLAGS} from './HomeChartDateFlags';

/** What most charts ask for until the user changes it: the chosen tally sets and this month. */
export const getDatedParams = (flag: DateFlag = DEFAULT_HOME_CHART_DATE_FLAG): Params => ({
  ...RequestParamsUtils.getCurrentQueryTallySetParams(),
  ...RequestParamsUtils.getDocumentListTimeIntervalParams(flag),
});

/** The days and the tally sets that a chart or a ranking covers. */
export class DatedFilterForm extends Form {
  constructor(private readonly dateTitle: string) {
    super();
  }

  getFields() {
    return [
      new FormFieldTimeIntervalLimited({
        title: this.dateTitle,
        dateFlags: DEFAULT_HOME_CHART_DATE_FLAGS,
        required: true,
      }),
      new FormFieldTallySet(),
    ];
  }
}
