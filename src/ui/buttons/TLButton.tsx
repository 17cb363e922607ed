import type {ReactNode, Ref} from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextProps,
  type View,
  type ViewStyle,
} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {FittingText} from '../FittingText';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import {TouchArea} from './TouchArea';

export type TLButtonProps = Pick<PressableProps, 'accessibilityLabel' | 'disabled' | 'onPress'> & {
  ref?: Ref<View>;
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: TextProps['style'];
  titleProps?: TextProps;
  children?: ReactNode;
};

/** The base of all buttons. A button without a title needs an `accessibilityLabel`. */
export function TLButton({
  title,
  containerStyle,
  titleStyle,
  titleProps,
  children,
  ...pressable
}: TLButtonProps) {
  useAppTheme();
  return (
    <Pressable
      role="button"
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
      <TouchArea />
      {title ? (
        <FittingText {...titleProps} style={[titleStyle, titleProps?.style]}>
          {title}
        </FittingText>
      ) : null}
      {children}
    </Pressable>
  );
}
