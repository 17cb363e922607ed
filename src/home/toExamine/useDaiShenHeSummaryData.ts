import {useFocusEffect} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useCallback, useRef} from 'react';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationExamineSuccess} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {untilAborted} from '@/core/query/untilAborted';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';

/** How many documents of a kind wait for the user. Kinds come in groups. */
export type CountToExamine = {parentCode: string; code: string; label?: string; value?: number | null};

/** What waits to be examined. Who comes back from examining something finds new counts. */
export function useDaiShenHeSummaryData() {
  const query = useQuery({
    queryKey: ['DaiShenHeSummary'],
    queryFn: ({signal}) => {
      const params = RequestParamsUtils.getExaminePrivilegeCodeParams();
      const task = createHTTPTask<CountToExamine[] | null>(ServerEndpoints.DaiShenHeSummary, params);
      return untilAborted(task, signal);
    },
    staleTime: Infinity,
  });
  const {refetch} = query;
  const isOutdated = useRef(false);
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationExamineSuccess) isOutdated.current = true;
  });
  useFocusEffect(
    useCallback(() => {
      if (isOutdated.current) void refetch();
      isOutdated.current = false;
    }, [refetch]),
  );
  return query;
}
