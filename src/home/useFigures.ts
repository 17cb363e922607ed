import {useIsFocused} from '@react-navigation/native';
import {useQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import type {HTTPTask} from '@/core/net/SimpleHTTPService';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {askAgain} from '@/core/query/askAgain';
import {untilAborted} from '@/core/query/untilAborted';

/**
 * Figures that rest on the company's documents. They are asked once for each key, which holds all that the answer depends
 * on, and again when the user is back from changing documents: the old ones stay in sight meanwhile. A screen that is not
 * in front asks for nothing.
 */
export function useFigures<Data>(queryKey: QueryKey, ask: () => HTTPTask<Data>, isInSight = true) {
  const client = useQueryClient();
  const isFocused = useIsFocused();
  useChangesInFront(isDocumentChange, () => void askAgain(client, queryKey));
  return useQuery({
    queryKey,
    queryFn: async ({signal}) => (await untilAborted(ask(), signal)) ?? null,
    enabled: isFocused && isInSight,
    staleTime: Infinity,
  });
}
