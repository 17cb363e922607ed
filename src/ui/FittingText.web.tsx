import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, Text, useWindowDimensions, type TextProps} from 'react-native';

/** Phones write a text smaller by themselves where it is too long for its line. Browsers don't. */
export function FittingText(text: TextProps) {
  const line = useRef<Text>(null);
  const isSmaller = useRef(false);
  const {fontSize = 14} = StyleSheet.flatten(text.style) ?? {};
  useWindowDimensions(); // a wider window has room for larger letters
  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    // Each change before a look makes the browser lay out the page anew: most texts fit and need none.
    if (isSmaller.current) element.style.fontSize = `${fontSize}px`;
    const {clientWidth, scrollWidth} = element;
    isSmaller.current = scrollWidth > clientWidth;
    if (isSmaller.current) {
      element.style.fontSize = `${fontSize * Math.max(0.5, (clientWidth - 1) / scrollWidth)}px`;
    }
  });
  return <Text ref={line} numberOfLines={1} {...text} />;
}
