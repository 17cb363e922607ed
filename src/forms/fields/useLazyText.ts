import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';
import type {FormField, FormViewItemProps} from '../FormField';

/**
 * The text of a row that reaches the form when the user leaves the row, not with every key: rules that compute
 * other fields then see whole texts only. `text` is what the box shows, `boxProps` are for the box.
 */
export function useLazyText(row: FormViewItemProps<FormField<string>>) {
  // Holds as long as the row's value stays: a new value takes the place of what is being typed.
  const [typed, setTyped] = useState<{text: string; value?: string}>();
  const text = typed && typed.value === row.value ? typed.text : row.value;
  const latest = useRef({row, text});
  useLayoutEffect(() => {
    latest.current = {row, text};
  });

  const hasKeyboard = useRef(false);
  const handOver = useCallback(() => {
    const {row: current, text: whole} = latest.current;
    hasKeyboard.current = false;
    current.onLazyTextInputBlur();
    current.onChangeValue(whole);
    current.onTouched();
    setTyped(undefined);
  }, []);
  // A row that another field hides gets no blur: without this its text would be lost and a submit wait for ever.
  useEffect(
    () => () => {
      if (hasKeyboard.current) handOver();
    },
    [handOver],
  );

  return {
    text,
    boxProps: {
      onFocus: () => {
        hasKeyboard.current = true;
        row.onLazyTextInputFocus(handOver);
      },
      onChangeText: (next: string) => {
        latest.current.text = next; // the blur may come before the next drawing
        setTyped({text: next, value: row.value});
        row.onLazyTextInputChange();
      },
      onBlur: handOver,
    },
    /** Takes a text that was not typed, and hands it over at once. */
    setText: (next: string) => {
      setTyped(undefined);
      row.onChangeValue(next);
      row.onTouched();
    },
  };
}
