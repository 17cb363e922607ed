import {useCallback, useRef} from 'react';
import {DOUBLE_TAP} from '@/ui/doubleTap';

/**
 * Items are known by their place: where one has gone, the next one has the very button that was tapped. The second tap of
 * a double tap must not take that item, too.
 */
export function useClearOnce() {
  const last = useRef({place: -1, time: 0});
  return useCallback((place: number, clear: () => void) => {
    const time = performance.now();
    if (place === last.current.place && time - last.current.time < DOUBLE_TAP) return;
    last.current = {place, time};
    clear();
  }, []);
}
