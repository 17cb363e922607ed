import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {FormFieldRoleCode} from '@/forms/fields/FormFieldRoleCode';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {getDatedParams} from '../chartParams';
import {DEFAULT_HOME_CHART_DATE_FLAGS} from '../HomeChartDateFlags';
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
  protected override endPoint = ServerEndpoints.XiaoShouZhiBiaoChart;

  get View() {
    return XiaoShouZhiBiaoChartView;
  }

  getInitialParams() {
    return {roleType: this.roleCode, ...getDatedParams()};
  }

  getFilterForm() {
    return new FilterForm();
  }
}
