import {StackActions, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';

/** Closes the very screen that it is used on; `goBack` would close what the user has opened over it meanwhile. */
export function useCloseScreen() {
  const navigation = useNavigation();
  const {key} = useRoute();
  return useCallback(() => {
    if (!navigation.canGoBack()) return;
    navigation.dispatch((stack) => ({...StackActions.pop(), source: key, target: stack.key}));
  }, [navigation, key]);
}
