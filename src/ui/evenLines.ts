import {StyleSheet, type TextProps, type TextStyle} from 'react-native';

/** Of the letter size: what Chinese letters take by themselves. */
const LINE_HEIGHT = 1.4;

/**
 * Chinese letters come from a font with higher lines than that of the others: by itself, a line with a single one of
 * them is higher than its neighbours. Icons, which name their font, have no lines. A text that shrinks to fit must be
 * free to get lower: phones would go on shrinking it.
 */
export function evenLines({style, adjustsFontSizeToFit}: TextProps): TextStyle | undefined {
  const {fontFamily, fontSize} = StyleSheet.flatten(style) ?? {};
  return adjustsFontSizeToFit || fontFamily || !fontSize ? undefined : {lineHeight: fontSize * LINE_HEIGHT};
}
