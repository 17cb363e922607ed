import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

/** "active" while the user has the app in front. */
export function useAppState() {
  return useSyncExternalStore(subscribeToAppState, () => AppState.currentState);
}

export function subscribeToAppState(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}
