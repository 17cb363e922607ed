import {keepPreviousData, useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import type {HTTPTask} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';

/**
 * The figures of a chart. They are asked for when the chart may load, and again with each new `params` object, even an
 * equal one. Meanwhile the last ones stay.
 */
export function useHomeStatementData<Data>({module, canLoadData, params}: HomeChartViewProps) {
  const {data, error, isFetching, refetch} = useQuery({
    // With the parameters in the key a late answer to earlier ones reaches nobody, and the home screen keeps its own
    // figures while the same chart shows those of another month on its page.
    queryKey: ['HomeStatementData', module.code, module.roleCode, params],
    queryFn: ({signal}) => untilAborted(module.getStatementData(params) as HTTPTask<Data>, signal),
    enabled: canLoadData,
    placeholderData: keepPreviousData,
  });
  useEffect(() => {
    // Joins a request that has just left: of the first drawing, or for other parameters.
    if (canLoadData) void refetch({cancelRefetch: false});
  }, [canLoadData, params, refetch]);
  return {data, error, isFetching};
}
