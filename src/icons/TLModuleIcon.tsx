import {memo} from 'react';
import {View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {useAppTheme} from '@/ui/theme/useAppTheme';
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
  const size = Math.floor(width * 0.6);
  return (
    <View
      aria-hidden // the name of the module stands beside it
      style={{
        ...margins,
        width,
        height,
        borderRadius,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colorScheme === 'light' ? bgColor : colors.QuaternarySystemFillColor,
      }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${glyph.width ?? 1024} 1024`}>
        {glyph.tint && <Path d={glyph.tint} fill={color} opacity={0.1} />}
        <Path d={glyph.d} fill={color} />
      </Svg>
    </View>
  );
});
