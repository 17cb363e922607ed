import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {ChartFrame} from '../ChartFrame';
import {TLSectionHeaderTimeInterval} from '../TLSectionHeaderTimeInterval';
import {useHomeStatementData} from '../useHomeStatementData';
import {ChartLegend} from './ChartLegend';
import {ChartPlace} from './ChartPlace';
import {SALES_TREND_DATE_FLAGS, toTrendLines, type SalesOfPeriod} from './salesTrend';
import {TLLineChart} from './TLLineChart';

const RATIO = 0.6;

export function XiaoShouQuShiChartView(chart: HomeChartViewProps) {
  const {module, params, onChangeParams} = chart;
  const {data, error, isFetching} = useHomeStatementData<SalesOfPeriod[] | null>(chart);
  const series = toTrendLines(data ?? [], params);
  return (
    <ChartFrame
      chart={chart}
      error={error}
      header={
        <TLSectionHeaderTimeInterval
          title={moduleName(module.code)}
          dateFlags={SALES_TREND_DATE_FLAGS}
          canPickDays={false}
          isLimited={false}
          params={params}
          onParamsChange={(range) => onChangeParams({...params, ...range})}
        />
      }
    >
      <ChartLegend series={series} />
      <ChartPlace ratio={RATIO} isLoading={isFetching}>
        {data !== undefined && <TLLineChart lineCharts={series} ratio={RATIO} />}
      </ChartPlace>
    </ChartFrame>
  );
}
