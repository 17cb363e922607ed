import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {isPastYear, SALES_TREND_DATE_FLAGS} from './salesTrend';
import {XiaoShouQuShiChartView} from './XiaoShouQuShiChartView';

class FilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeInterval({
        title: t('business:sales_trend.date'),
        dateFlags: SALES_TREND_DATE_FLAGS,
        customizable: false,
        required: true,
      }),
      new FormFieldTallySet(),
    ];
  }
}

/** Sales over time (销售趋势), beside the target and the year before. */
export class XiaoShouQuShiChartModule extends HomeChartModule {
  protected override endPoint = ServerEndpoints.XiaoShouQuShiChart;

  get View() {
    return XiaoShouQuShiChartView;
  }

  getInitialParams() {
    return {
      ...RequestParamsUtils.getCurrentQueryTallySetParams(),
      ...DateUtils.dateFlagToTimeInterval('past_month'),
    };
  }

  getFilterForm() {
    return new FilterForm();
  }

  override getStatementData(params: Params) {
    return super.getStatementData({...params, eventType: isPastYear(params) ? 'YEAR' : undefined});
  }
}
