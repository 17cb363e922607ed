import {useFocusEffect} from '@react-navigation/native';
import {QueryObserver, skipToken, useQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useCallback} from 'react';
import {useLatest} from '../util/useLatest';

/**
 * Calls back, once, with each value that another screen hands back under `queryKey`. The key goes to that screen
 * as a parameter; it answers with `useScreenResult`. The value waits in the query cache until this screen is in
 * front again: of two listeners with one key, the one that the user returns to receives it.
 */
export function useScreenCallbackData<Result>(queryKey: QueryKey, callback: (result: Result) => void) {
  const client = useQueryClient();
  useQuery({queryKey, queryFn: skipToken, notifyOnChangeProps: []}); // keeps the value, and draws nothing again
  const latest = useLatest({queryKey, callback});
  useFocusEffect(
    useCallback(() => {
      const {queryKey: key} = latest.current;
      const deliver = () => {
        const result = client.getQueryData<Result>(key);
        if (result === undefined) return;
        void client.resetQueries({queryKey: key, exact: true});
        latest.current.callback(result);
      };
      deliver();
      // A step of this very screen may hand something back, too.
      return new QueryObserver(client, {queryKey: key, queryFn: skipToken}).subscribe(deliver);
    }, [client, latest]),
  );
}
