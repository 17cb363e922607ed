import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {HomeChartModule, type HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {BoardFilterForm} from '../boards/BoardFilterForm';
import {TLSectionHeaderBadge} from '../TLSectionHeaderBadge';
import {BarChartView, type Sums} from './BarChartView';
import {ChartLegend} from './ChartLegend';

/** What customers owe the company, and what it owes its suppliers (应收应付余额). */
export class YingShouYingFuChartModule extends HomeChartModule {
  protected override endPoint = ServerEndpoints.YingShouYingFuChart;

  get View() {
    return YingShouYingFuChartView;
  }

  getInitialParams() {
    return RequestParamsUtils.getCurrentQueryTallySetParams();
  }

  getFilterForm() {
    return new BoardFilterForm(['tallySets']);
  }
}

const colors = {receivable: '#ef4444', outsourcing: '#3b82f6', purchases: '#22c55e'};

const getBars = ({collectionCostSum, cooperPaymentCostSum, purchasePaymentCostSum}: Sums) => [
  {
    category: t('components:charts.ying_shou_ying_fu.ying_shou'),
    parts: [{amount: collectionCostSum ?? 0, color: colors.receivable}],
  },
  {
    category: t('components:charts.ying_shou_ying_fu.ying_fu'),
    parts: [
      {amount: cooperPaymentCostSum ?? 0, color: colors.outsourcing},
      {amount: purchasePaymentCostSum ?? 0, color: colors.purchases},
    ],
  },
];

function YingShouYingFuChartView(chart: HomeChartViewProps) {
  const legend = [
    {name: t('business:home_stat.ying_shou_ying_fu_chart.ying_shou_yu_e'), color: colors.receivable},
    {name: t('business:home_stat.ying_shou_ying_fu_chart.wai_xie_qian_kuan'), color: colors.outsourcing},
    {name: t('business:home_stat.ying_shou_ying_fu_chart.cai_gou_qian_kuan'), color: colors.purchases},
  ];
  const current = t('components:charts.ying_shou_ying_fu.current');
  return (
    <BarChartView
      chart={chart}
      header={<TLSectionHeaderBadge title={moduleName(chart.module.code)} value={current} />}
      legend={<ChartLegend series={legend} />}
      ratio={0.6}
      getBars={getBars}
    />
  );
}
