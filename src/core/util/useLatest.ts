import {useLayoutEffect, useRef} from 'react';

/** The value of the latest drawing, for handlers that live longer than the drawing they were made in. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
