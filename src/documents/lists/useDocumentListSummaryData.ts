import {useQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {askAgain} from '@/core/query/askAgain';
import {untilAborted} from '@/core/query/untilAborted';
import type {DocumentList} from './DocumentList';

/** The sums above a list, for those who may see them. */
export function useDocumentListSummaryData<Row extends object>(
  queryKey: QueryKey,
  documentList: DocumentList<Row>,
  params: Params,
  enabled: boolean,
) {
  const client = useQueryClient();
  const {data, error} = useQuery({
    queryKey,
    queryFn: ({signal}) => untilAborted(documentList.getListSummaryData(params), signal),
    enabled,
  });
  return {
    data,
    error,
    /** Once more, with the old sums in sight. */
    refetch: () => void askAgain(client, queryKey),
    reload: () => enabled && void client.resetQueries({queryKey, exact: true}),
  };
}
