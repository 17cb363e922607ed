import {keepPreviousData, useQuery, useQueryClient} from '@tanstack/react-query';
import {createContext, useContext, useEffect, useState} from 'react';
import type {HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {useTranslation} from '@/i18n/useTranslation';
import type {HomeChartModule, HomeChartViewProps} from '@/modules/HomeChartModule';

/** Where the query cache has the figures of all charts. */
export const STATEMENTS = 'HomeStatementData';

/**
 * Where it has those of one chart. With the parameters in the key a late answer to earlier ones reaches nobody, and the
 * home screen keeps its own figures while the same chart shows those of another month on its page.
 */
export const getStatementKey = ({code, roleCode}: HomeChartModule, params: Params) => [
  STATEMENTS,
  code,
  roleCode,
  params,
  TLTallySetService.activeTallySet, // each request names them, whatever its parameters
];

/** Whether the chart could not be drawn with the server's last answer. */
export const OddAnswerContext = createContext(false);

/**
 * The figures of a chart. They are asked for whenever the chart may load anew, and with each new `params` object, even an
 * equal one. Only figures that somebody has asked for show that they load; those that are brought up to date just change.
 */
export function useHomeStatementData<Data>({module, params, ...chart}: HomeChartViewProps) {
  const {t} = useTranslation('components');
  const isOdd = useContext(OddAnswerContext);
  const client = useQueryClient();
  const canLoadData = chart.canLoadData && !isOdd;
  const [shown, setShown] = useState<Params>();
  const {data, error, isFetching, refetch} = useQuery({
    queryKey: getStatementKey(module, params),
    queryFn: ({signal}) => untilAborted(module.getStatementData(params) as HTTPTask<Data>, signal),
    enabled: canLoadData,
    staleTime: Infinity, // the effect asks again
    placeholderData: keepPreviousData,
  });
  useEffect(() => {
    if (canLoadData) void refetch({cancelRefetch: false}).then(() => setShown(params));
  }, [canLoadData, params, refetch]);
  useEffect(() => {
    // Or the chart would meet the same answer when it is drawn anew.
    if (isOdd) client.removeQueries({queryKey: getStatementKey(module, params), exact: true});
  }, [isOdd, client, module, params]);
  if (isOdd) return {data: undefined, error: t('chart.odd_answer'), isFetching: false};
  return {data, error, isFetching: isFetching && (data === undefined || shown !== params)};
}
