import {useEffect, useRef} from 'react';
import type {TextInput} from 'react-native';

/** While a screen slides in, the keyboard would make it jerk. */
const DELAY = 300;

/** The ref of a text box that may take the keyboard as soon as its row is there. */
export function useAutoFocus(autoFocus?: boolean) {
  const box = useRef<TextInput>(null);
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => box.current?.focus(), DELAY);
    return () => clearTimeout(timer);
  }, [autoFocus]);
  return box;
}
