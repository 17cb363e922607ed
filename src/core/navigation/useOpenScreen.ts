import {useCallback} from 'react';
import type {AppNavigation} from './routes';
import {useAppNavigation} from './useAppNavigation';

/**
 * Opens a screen on top of this one, also when this one has the same name: `open('Picker', {picker, queryKey})`. The
 * second tap of a double tap finds this screen covered: it opens nothing, and gets false.
 */
export function useOpenScreen() {
  const navigation = useAppNavigation();
  return useCallback(
    (...screen: Parameters<AppNavigation['push']>) => {
      const isInFront = navigation.isFocused();
      if (isInFront) navigation.push(...screen);
      return isInFront;
    },
    [navigation],
  );
}
