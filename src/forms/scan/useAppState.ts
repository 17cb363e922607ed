import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

/** "active" while the user has the app in front. */
export function useAppState() {
  return useSyncExternalStore(subscribe, () => AppState.currentState);
}

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}
