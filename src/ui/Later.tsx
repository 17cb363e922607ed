import {useDeferredValue, type ReactNode} from 'react';

/** Draws its children right after everything else: for what nobody sees at first. */
export function Later({children}: {children: ReactNode}) {
  return useDeferredValue(true, false) && children;
}
