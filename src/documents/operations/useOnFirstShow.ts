import {useEffect, useEffectEvent, useRef} from 'react';

/** Works once for each press: React may run the effect of a first drawing twice. */
export function useOnFirstShow(work: () => void) {
  const hasBegun = useRef(false);
  const begin = useEffectEvent(work);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    begin();
  }, []);
}
