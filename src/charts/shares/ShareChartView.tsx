import {useMemo, type ReactNode} from 'react';
import {useLanguage} from '@/i18n/Localization';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {ChartFrame} from '../ChartFrame';
import {useHomeStatementData} from '../useHomeStatementData';
import {getPieChartItems} from './pieItems';
import type {ShareChartModule, ShareRow} from './ShareChartModule';
import {TLPieChart} from './TLPieChart';

type ShareChartViewProps = HomeChartViewProps<ShareChartModule> & {header?: ReactNode; footnote?: ReactNode};

export function ShareChartView({header, footnote, ...chart}: ShareChartViewProps) {
  const {module} = chart;
  const language = useLanguage();
  const {data, error, isFetching} = useHomeStatementData<ShareRow[] | null>(chart);
  const items = useMemo(
    () => getPieChartItems(module.parseResponseData(data ?? [])),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- amounts have words in them
    [module, data, language],
  );
  return (
    <ChartFrame chart={chart} header={header} error={error}>
      <TLPieChart data={items} isLoading={isFetching} />
      {footnote}
    </ChartFrame>
  );
}
