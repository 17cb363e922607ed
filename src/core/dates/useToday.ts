import {useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react';
import {subscribeToAppState} from '../util/useAppState';
import {DateUtils} from './DateUtils';

/** Today's date. Phones keep the app open overnight: in the morning it comes to the front with another one. */
export const useToday = () => useSyncExternalStore(subscribeToAppState, () => DateUtils.getNowDate());

/** Calls back once another day has begun, with the one before. */
export function useNewDay(begin: (before: string) => void) {
  const today = useToday();
  const held = useRef(today);
  const tell = useEffectEvent(begin);
  useEffect(() => {
    const before = held.current;
    held.current = today;
    if (before !== today) tell(before);
  }, [today]);
}
