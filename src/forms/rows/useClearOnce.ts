import {useCallback, useRef} from 'react';

/** In milliseconds: within it, a second tap belongs to the first. */
const DOUBLE_TAP = 300;

/** Where one item has gone, the next one stands under the finger: the second tap of a double tap must not take it, too. */
export function useClearOnce() {
  const last = useRef({place: -1, time: 0});
  return useCallback((place: number, clear: () => void) => {
    const time = Date.now();
    if (place === last.current.place && time - last.current.time < DOUBLE_TAP) return;
    last.current = {place, time};
    clear();
  }, []);
}
