import {Text, type TextProps} from 'react-native';
import {getLinesFor, getSmallestScale} from './textWidths';

/** One line, unless more are given. A text that is too long for them is written smaller, down to half its size. */
export function FittingText({numberOfLines = 1, ...text}: TextProps) {
  return (
    <Text
      numberOfLines={getLinesFor(text.children, numberOfLines)}
      adjustsFontSizeToFit
      minimumFontScale={getSmallestScale()}
      {...text}
    />
  );
}
