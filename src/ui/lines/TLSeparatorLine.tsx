import {View} from 'react-native';
import {DEFAULT_MARGIN, TLZIndex} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';

type TLSeparatorLineProps = {color?: string; left?: number; right?: number};

/** A line along the bottom edge of its parent. It takes no room there. */
export function TLSeparatorLine({
  color,
  left = DEFAULT_MARGIN,
  right = DEFAULT_MARGIN,
}: TLSeparatorLineProps) {
  const {colors} = useAppTheme();
  return (
    <View
      style={{
        position: 'absolute',
        bottom: 0,
        left,
        right,
        height: 1,
        backgroundColor: color || colors.SeparatorColor,
        zIndex: TLZIndex.High,
        pointerEvents: 'none',
      }}
    />
  );
}
