import type {ComponentType} from 'react';
import {Platform, type TextProps} from 'react-native';

/**
 * Some makers of Android phones replace the system's font, and texts come out cut off. This gives every `Text` that
 * names no font the plain one. It replaces what `react-native` exports, so call it before anything is drawn.
 */
export function setCustomText() {
  if (Platform.OS !== 'android') return;
  const reactNative = require('react-native') as {Text: ComponentType<TextProps>};
  const {Text} = reactNative;
  const plain = {fontFamily: 'sans-serif'};
  function PlainText({style, ...text}: TextProps) {
    return <Text {...text} style={[plain, style]} />;
  }
  Object.defineProperty(reactNative, 'Text', {configurable: true, enumerable: true, get: () => PlainText});
}
