import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {untilAborted} from '@/core/query/untilAborted';
import type {CustomerLabel} from './CustomerLabel';

/** All labels of the company. */
export function useCustomerLabelsQuery() {
  return useQuery({
    queryKey: ['CustomerLabels'],
    queryFn: async ({signal}) => {
      const path = ServerEndpoints.queryCustomerLabel;
      const task = createHTTPTask<CustomerLabel[] | null>(path, undefined, 'get');
      return (await untilAborted(task, signal)) ?? [];
    },
  });
}
