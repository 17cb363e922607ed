import {Text, type ColorValue, type StyleProp, type TextStyle} from 'react-native';
import {ICON_FONT} from './iconFont';

export type IconProps = {size?: number; color?: ColorValue; style?: StyleProp<TextStyle>};

/**
 * Makes the component of one glyph. Icons are text: inside a `Text` they stand in the line and take its size and
 * colour. They are decoration, which a screen reader passes over: what can be pressed needs a label of its own.
 */
export function createIcon(glyph: string) {
  return function Icon({size, color, style}: IconProps) {
    return (
      <Text
        aria-hidden
        selectable={false}
        style={[
          {fontSize: size, color},
          style,
          {fontFamily: ICON_FONT, fontWeight: 'normal', fontStyle: 'normal'},
        ]}
      >
        {glyph}
      </Text>
    );
  };
}
