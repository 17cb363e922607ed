import {useNavigation} from '@react-navigation/native';
import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useCallback} from 'react';

/**
 * Hands a value back to the screen that waits for it under `queryKey`, and goes back. The second tap of a double tap
 * does nothing: it would close the waiting screen too.
 */
export function useScreenResult<Result>(queryKey?: QueryKey) {
  const client = useQueryClient();
  const navigation = useNavigation();
  return useCallback(
    (result: Result) => {
      if (!navigation.isFocused()) return;
      if (queryKey) client.setQueryData(queryKey, result);
      if (navigation.canGoBack()) navigation.goBack();
    },
    [client, navigation, queryKey],
  );
}
