import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';

type TLBottomToolBarProps = {
  children?: ReactNode;
  /** The line along its top. */
  hasDivider?: boolean;
  /** `null` gives no background. */
  bgColor?: string | null;
  paddingTop?: number;
};

/** Holds the buttons of a screen at its bottom edge. */
export function TLBottomToolBar({
  children,
  hasDivider = true,
  bgColor,
  paddingTop = DEFAULT_SPACE,
}: TLBottomToolBarProps) {
  const {colors} = useAppTheme();
  const {left, right, bottom} = useSafeAreaInsets();
  return (
    <View
      role="toolbar"
      style={{
        flexDirection: 'row',
        paddingLeft: left + DEFAULT_MARGIN,
        paddingRight: right + DEFAULT_MARGIN,
        paddingTop,
        paddingBottom: bottom + DEFAULT_SPACE,
        borderTopWidth: hasDivider ? 1 : 0,
        borderTopColor: colors.SeparatorColor,
        backgroundColor:
          bgColor === undefined ? colors.SecondaryGroupedBackgroundColor : bgColor || undefined,
      }}
    >
      {children}
    </View>
  );
}
