import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, Text, useWindowDimensions, type TextProps} from 'react-native';

/** Phones write a text smaller by themselves where it is too long for its line. Browsers don't. */
export function FittingText(text: TextProps) {
  const line = useRef<Text>(null);
  const {fontSize = 14} = StyleSheet.flatten(text.style) ?? {};
  useWindowDimensions(); // a wider window has room for larger letters
  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    element.style.fontSize = `${fontSize}px`;
    const fits = (element.clientWidth - 1) / element.scrollWidth;
    if (element.scrollWidth > element.clientWidth) {
      element.style.fontSize = `${fontSize * Math.max(0.5, fits)}px`;
    }
  });
  return <Text ref={line} numberOfLines={1} {...text} />;
}
