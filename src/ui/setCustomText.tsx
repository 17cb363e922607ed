import {useContext, type ComponentType, type Context} from 'react';
import {Platform, type TextProps} from 'react-native';
import {evenLines} from './evenLines';

type ReactNative = {Text: ComponentType<TextProps>; unstable_TextAncestorContext: Context<boolean>};

/**
 * Gives every `Text` even lines, and on Android the plain font where it names none: some makers of phones replace the
 * system's, and texts come out cut off. It replaces what `react-native` exports, so call it before anything is drawn.
 */
export function setCustomText() {
  const reactNative = require('react-native') as ReactNative;
  const {Text, unstable_TextAncestorContext: InText} = reactNative;
  const font = Platform.OS === 'android' && {fontFamily: 'sans-serif'};
  function PlainText(text: TextProps) {
    // Android gives all lines the height that the last part of a text asks for: only the whole may ask.
    const isPart = useContext(InText);
    return <Text {...text} style={[font, !isPart && evenLines(text), text.style]} />;
  }
  Object.defineProperty(reactNative, 'Text', {configurable: true, enumerable: true, get: () => PlainText});
}
