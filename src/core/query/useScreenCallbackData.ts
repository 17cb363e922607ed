import {useIsFocused} from '@react-navigation/native';
import {useQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useLatest} from '../util/useLatest';

/** Stands under a key that holds no result. */
const NO_RESULT = 'DEFAULT_SCREEN_CALLBACK_DATA';

/**
 * Calls back, once, with each value that another screen hands back under `queryKey`. The key goes to that screen
 * as a parameter; it answers with `useScreenResult`. The value waits in the query cache until this screen is in
 * front again: of two listeners with one key, the one that the user returns to receives it.
 */
export function useScreenCallbackData<Result>(queryKey: QueryKey, callback: (result: Result) => void) {
  const client = useQueryClient();
  const isFocused = useIsFocused();
  const {data} = useQuery<unknown>({
    queryKey,
    queryFn: () => NO_RESULT,
    enabled: false,
    initialData: NO_RESULT,
    structuralSharing: false, // results may be objects of any kind
    staleTime: 0,
    gcTime: 0,
  });
  const latest = useLatest({queryKey, callback});
  useEffect(() => {
    if (!isFocused || data === NO_RESULT) return;
    const {queryKey: key, callback: deliver} = latest.current;
    const result = client.getQueryData(key);
    if (result === undefined || result === NO_RESULT) return; // delivered already
    client.setQueryData(key, NO_RESULT);
    deliver(result as Result);
  }, [client, data, isFocused, latest]);
}
