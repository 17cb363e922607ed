import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {untilAborted} from '@/core/query/untilAborted';
import {tidyText} from '@/core/util/tidyText';

/** A record that was found. Each kind fills other fields. */
export type FoundRecord = {
  id: number;
  customerCode?: string;
  billCode?: string;
  customerName?: string;
  labelNameStr?: string;
  examined?: string;
  hasReceive?: string;
  cost?: number;
  imprest?: number;
  wcName?: string;
  processName?: string;
  stafferName?: string;
  progress?: number;
  stop?: string;
  urge?: string;
  orderDate?: string;
  deliverDate?: string;
  billDate?: string;
};

/** What was found, by kind. */
export type HomeSearchResult = Partial<
  Record<
    'customers' | 'businessBills' | 'makeBusinessBills' | 'tasks' | 'deliveryBills' | 'setupBills',
    FoundRecord[] | null
  >
>;

const RECORDS_OF_A_KIND = 3;

/** Looks for a text in everything that the role may search, and again when the user is back from changing documents. */
export function useSearchData(searchKey: string, searchParams: Params) {
  const search = useQuery({
    queryKey: ['SearchResult', searchKey, searchParams],
    queryFn: async ({signal}) => {
      const text = tidyText(searchKey) || undefined;
      const params = {searchKey: text, recordNumber: RECORDS_OF_A_KIND, ...searchParams};
      const task = createHTTPTask<HomeSearchResult | null>(ServerEndpoints.Search, params);
      return (await untilAborted(task, signal)) ?? {};
    },
  });
  useChangesInFront(isDocumentChange, () => void search.refetch());
  return search;
}
