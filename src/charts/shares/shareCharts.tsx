import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {BoardFilterForm} from '../boards/BoardFilterForm';
import {DatedFilterForm} from '../chartParams';
import {TLChartNotRealTimeDataText} from '../TLChartNotRealTimeDataText';
import {TLSectionHeaderBadge} from '../TLSectionHeaderBadge';
import {ShareChartModule} from './ShareChartModule';
import {ShareChartView} from './ShareChartView';

/** What money was spent on (费用支出构成). */
export class FeiYongZhiChuGouChengChartModule extends ShareChartModule {
  protected override endPoint = ServerEndpoints.FeiYongZhiChuGouChengChart;
  protected override fields = {name: 'feeTypeName', value: 'feeCostSum'};

  override getFilterForm() {
    return new DatedFilterForm(t('business:home_stat.fee_cost_chart.date'));
  }
}

/** Sales by the category of the customer (客户类别销售额占比). */
export class KeHuLeiBieXiaoShouEZhanBiChartModule extends ShareChartModule {
  protected override endPoint = ServerEndpoints.KeHuLeiBieXiaoShouEZhanBiChart;
  protected override fields = {name: 'customerCategoryName', value: 'orderCostSum'};

  override getFilterForm() {
    return new DatedFilterForm(t('business:home_stat.kehu_leibie_xiaoshou.date'));
  }
}

/** Sales by the kind of product (项目营业额占比). */
export class XiangMuXiaoShouZhanBiChartModule extends ShareChartModule {
  protected override endPoint = ServerEndpoints.XiangMuYingYeEZhanBiChart;
  protected override fields = {name: 'projectName', value: 'projectItemCostSum'};

  override getFilterForm() {
    return new DatedFilterForm(t('business:home_stat.project_sales_chart.date'));
  }
}

/** For how long customers have owed what they owe now (应收账龄分布). */
export class YingShouZhangLingGouChengChartModule extends ShareChartModule {
  protected override endPoint = ServerEndpoints.YingShouZhangLingGouChengChart;
  protected override fields = {name: 'dateRangeType', value: 'debtCostSum'};
  protected override unit = 10_000;

  override get View() {
    return YingShouZhangLingGouChengChartView;
  }

  override getInitialParams() {
    return RequestParamsUtils.getCurrentQueryTallySetParams();
  }

  override getFilterForm() {
    return new BoardFilterForm(['tallySets']);
  }
}

function YingShouZhangLingGouChengChartView(chart: HomeChartViewProps<ShareChartModule>) {
  const value = t('components:charts.yingshou_zhangling.current');
  return (
    <ShareChartView
      {...chart}
      header={<TLSectionHeaderBadge title={moduleName(chart.module.code)} value={value} />}
      footnote={<TLChartNotRealTimeDataText />}
    />
  );
}
