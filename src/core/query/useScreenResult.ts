import {useNavigation} from '@react-navigation/native';
import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import {useLatest} from '../util/useLatest';

/** Hands a value back to the screen that waits for it under `queryKey`, and goes back. */
export function useScreenResult<Result>(queryKey?: QueryKey) {
  const client = useQueryClient();
  const navigation = useNavigation();
  return useCallback(
    (result: Result) => {
      if (queryKey) client.setQueryData(queryKey, result);
      if (navigation.canGoBack()) navigation.goBack();
    },
    [client, navigation, queryKey],
  );
}

/**
 * The same for a screen that hands its value back only once it has gone: call it with the choice and go back.
 * Leaving without a choice hands nothing back.
 */
export function useScreenResultOnLeaving<Result>(queryKey?: QueryKey) {
  const client = useQueryClient();
  const choice = useRef<{result: Result}>(undefined);
  const latestKey = useLatest(queryKey);
  useEffect(
    () => () => {
      if (latestKey.current && choice.current) client.setQueryData(latestKey.current, choice.current.result);
    },
    [client, latestKey],
  );
  return useCallback((result: Result) => {
    choice.current = {result};
  }, []);
}
