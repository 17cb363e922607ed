import type {ReactNode, Ref} from 'react';
import type {PressableProps, StyleProp, TextProps, View, ViewStyle} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {FittingText} from '../FittingText';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import {LowPressable} from './LowPressable';

export type TLButtonProps = Pick<PressableProps, 'accessibilityLabel' | 'disabled' | 'onPress'> & {
  ref?: Ref<View>;
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: TextProps['style'];
  titleProps?: TextProps;
  children?: ReactNode;
  /** How high it looks, where that isn't as usual. */
  height?: number;
};

/** The base of all buttons. A button without a title needs an `accessibilityLabel`. */
export function TLButton({
  title,
  containerStyle,
  titleStyle,
  titleProps,
  children,
  height = 40,
  ...pressable
}: TLButtonProps) {
  useAppTheme();
  return (
    <LowPressable
      role="button"
      height={height}
      {...pressable}
      style={({pressed}) => [
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          padding: DEFAULT_MARGIN,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colorSchemeToColor('primary'),
          opacity: pressed || pressable.disabled ? 0.5 : 1,
        },
        containerStyle,
      ]}
    >
      {title ? (
        <FittingText {...titleProps} style={[titleStyle, titleProps?.style]}>
          {title}
        </FittingText>
      ) : null}
      {children}
    </LowPressable>
  );
}
