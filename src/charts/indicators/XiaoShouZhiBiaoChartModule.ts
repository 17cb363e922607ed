import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {FormFieldRoleCode} from '@/forms/fields/FormFieldRoleCode';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {DEFAULT_HOME_CHART_DATE_FLAG, DEFAULT_HOME_CHART_DATE_FLAGS} from '../HomeChartDateFlags';
import type {SaleFigures} from './saleIndicators';
import {XiaoShouZhiBiaoChartView} from './XiaoShouZhiBiaoChartView';

class FilterForm extends Form {
  getFields() {
    return [
      new FormFieldRoleCode({
        title: t('business:sales_indicators.role'),
        labelFieldName: 'roleTypeName',
        valueFieldName: 'roleType',
        roleCodes: ['LB', 'XSFZR', 'XSY'],
        required: true,
      }),
      new FormFieldTimeIntervalLimited({
        title: t('business:sales_indicators.date'),
        dateFlags: DEFAULT_HOME_CHART_DATE_FLAGS,
        required: true,
      }),
      new FormFieldTallySet(),
    ];
  }
}

/** The sales indicators (销售指标) of a role: customers, deals, amounts and growth. */
export class XiaoShouZhiBiaoChartModule extends HomeChartModule {
  get View() {
    return XiaoShouZhiBiaoChartView;
  }

  getInitialParams(): Params {
    return {
      roleType: this.roleCode,
      ...RequestParamsUtils.getCurrentQueryTallySetParams(),
      ...RequestParamsUtils.getDocumentListTimeIntervalParams(DEFAULT_HOME_CHART_DATE_FLAG),
    };
  }

  getFilterForm() {
    return new FilterForm();
  }

  getStatementData(params: Params) {
    return createHTTPTask<SaleFigures | null>(ServerEndpoints.XiaoShouZhiBiaoChart, params);
  }
}
