import {useEffect, useRef, useState} from 'react';

/** In milliseconds: so long the camera has to look without a code before it reads it again. */
const GONE = 2000;

/**
 * Tells whether the camera sees a code anew. The sheet that was just worked on mostly still lies there when the scanner
 * goes on, and its order must not be started or delivered a second time. An active camera looks once it has started,
 * which takes some phones seconds.
 */
export function useNewCodes(isActive: boolean, isLooking: boolean) {
  const lastNew = useRef<string>(undefined);
  useEffect(() => {
    lastNew.current = undefined;
  }, [isActive]);

  // How long the camera has looked in all. While it doesn't, it can't see that a sheet is taken away, and a fast worker
  // gives it only short looks: they add up.
  const getTime = useRef<() => number>(() => 0);
  useEffect(() => {
    if (!isLooking) return;
    const [before, start] = [getTime.current(), performance.now()];
    getTime.current = () => before + performance.now() - start;
    return () => {
      const total = getTime.current();
      getTime.current = () => total;
    };
  }, [isLooking]);

  const [lastSeen] = useState(() => new Map<string, number>());
  return (code: string) => {
    const time = getTime.current();
    const isNew = time - (lastSeen.get(code) ?? -Infinity) > GONE;
    if (isNew) {
      // Of several in one picture the last one is worked on. The others are still new when the scanner goes on.
      if (lastNew.current) lastSeen.delete(lastNew.current);
      lastNew.current = code;
    }
    lastSeen.set(code, time);
    return isNew;
  };
}
