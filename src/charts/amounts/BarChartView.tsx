import type {ReactNode} from 'react';
import {numbersOf} from '@/core/util/recordValues';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {ChartFrame} from '../ChartFrame';
import {useHomeStatementData} from '../useHomeStatementData';
import {ChartPlace} from './ChartPlace';
import {TLBarChart, type Bar} from './TLBarChart';

/** By the server's field names. */
export type Sums = Record<string, number | null | undefined>;

type BarChartViewProps = {
  chart: HomeChartViewProps;
  header?: ReactNode;
  legend?: ReactNode;
  footer?: ReactNode;
  ratio: number;
  getBars: (sums: Sums) => Bar[];
};

export function BarChartView({chart, header, legend, footer, ratio, getBars}: BarChartViewProps) {
  const {data, error, isFetching} = useHomeStatementData<Sums | null>(chart);
  // Servers write some of them as texts, which can't be piled up.
  const sums = numbersOf(data ?? {}, ...Object.keys(data ?? {}));
  return (
    <ChartFrame chart={chart} header={header} error={error}>
      {legend}
      <ChartPlace ratio={ratio} isLoading={isFetching}>
        {data !== undefined && <TLBarChart bars={getBars(sums)} ratio={ratio} />}
      </ChartPlace>
      {footer}
    </ChartFrame>
  );
}
