import {useSyncExternalStore} from 'react';
import type {EventEmitter} from '../util/EventEmitter';

/**
 * Makes the hook that gives a component what a service holds and draws it again on the service's `event`.
 * `read` returns the held value itself, not one built anew; derive from it after the hook.
 */
export function createServiceHook<Event extends string, Value>(
  service: EventEmitter<Record<Event, void>>,
  event: Event,
  read: () => Value,
) {
  const subscribe = (listener: () => void) => {
    service.addListener(event, listener);
    return () => service.removeListener(event, listener);
  };
  return () => useSyncExternalStore(subscribe, read, read);
}
