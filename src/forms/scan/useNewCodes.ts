import {useEffect, useState} from 'react';

/** In milliseconds: so long a code has to be out of sight before it is read again. */
const GONE = 2000;

/**
 * Tells whether the camera sees a code anew. The sheet that was just worked on mostly still lies there when the scanner
 * goes on, and its order must not be started or delivered a second time.
 */
export function useNewCodes(isActive: boolean) {
  const [lastSeen] = useState(() => new Map<string, number>());
  const isGone = (time = 0) => Date.now() - time > GONE;
  useEffect(() => {
    if (!isActive) return;
    // The time in which the camera was off doesn't count.
    for (const code of lastSeen.keys()) lastSeen.set(code, Date.now());
    return () => {
      for (const [code, time] of lastSeen) if (isGone(time)) lastSeen.delete(code);
    };
  }, [isActive, lastSeen]);
  return (code: string) => {
    const isNew = isGone(lastSeen.get(code));
    lastSeen.set(code, Date.now());
    return isNew;
  };
}
