import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, Text, useWindowDimensions, type TextProps} from 'react-native';
import {getLinesFor, getSmallestScale} from './textWidths';

/** Phones write a text smaller by themselves where it is too long for its line. Browsers don't. */
export function FittingText({numberOfLines = 1, minimumFontScale = getSmallestScale(), ...text}: TextProps) {
  const line = useRef<Text>(null);
  const isSmaller = useRef(false);
  const {fontSize = 14} = StyleSheet.flatten(text.style) ?? {};
  useWindowDimensions(); // a wider window has room for larger letters
  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement;
    if (isSmaller.current) element.style.fontSize = `${fontSize}px`;
    // Looked at when the browser has laid out the page anyway, right before it paints: to ask earlier makes it do so
    // once more for every text, and lists stumble.
    const observer = new ResizeObserver(() => {
      const {clientWidth, scrollWidth} = element;
      if (!clientWidth) return; // behind another screen, where nothing has a size until it shows again
      observer.disconnect();
      // Both are rounded, and half a point too much already costs the last word.
      isSmaller.current = scrollWidth > clientWidth || widthOfContents(element) > widthOf(element);
      if (isSmaller.current) {
        element.style.fontSize = `${fontSize * Math.max(minimumFontScale, (clientWidth - 1) / scrollWidth)}px`;
      }
    });
    observer.observe(element);
    return () => observer.disconnect();
  });
  return (
    <Text
      ref={line}
      numberOfLines={getLinesFor(text.children, numberOfLines)}
      adjustsFontSizeToFit
      {...text}
    />
  );
}

const widthOf = (place: Element | Range) => place.getBoundingClientRect().width;

function widthOfContents(element: Element) {
  const contents = document.createRange();
  contents.selectNodeContents(element);
  return widthOf(contents);
}
