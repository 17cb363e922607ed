import {memo} from 'react';
import {Text} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {MODULE_FONT} from './moduleFont';
import {getModuleIcon} from './moduleIcons';

type TLModuleIconProps = {
  moduleCode?: string;
  /** The glyph keeps to the width, also in a higher box. */
  width?: number;
  height?: number;
  borderRadius?: number;
  marginTop?: number;
  marginRight?: number;
  marginBottom?: number;
  marginLeft?: number;
};

/** The icon of a function module. A code without one shows a list. */
export const TLModuleIcon = memo(function TLModuleIcon({
  moduleCode = '',
  width = 30,
  height = width,
  borderRadius = 6,
  ...margins
}: TLModuleIconProps) {
  const {colors, colorScheme} = useAppTheme();
  const {color, bgColor, glyph} = getModuleIcon(moduleCode);
  const [shape, paleShape] = glyph;
  const size = Math.floor(width * 0.6);
  return (
    <Text
      aria-hidden // the name of the module stands beside it
      allowFontScaling={false}
      selectable={false}
      style={{
        ...margins,
        width,
        height,
        paddingTop: (height - size) / 2,
        borderRadius,
        backgroundColor: colorScheme === 'light' ? bgColor : colors.QuaternarySystemFillColor,
        textAlign: 'center',
        fontFamily: MODULE_FONT,
        fontSize: size,
        lineHeight: size,
        color,
      }}
    >
      {paleShape && <Text style={{fontFamily: MODULE_FONT, color: `${color}1a`}}>{paleShape}</Text>}
      {shape}
    </Text>
  );
});
