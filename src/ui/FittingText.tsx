import {Text, type TextProps} from 'react-native';
import {getSmallestScale} from './textWidths';

/** One line. A text that is too long for it is written smaller, down to half its size. */
export function FittingText(text: TextProps) {
  return <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={getSmallestScale()} {...text} />;
}
