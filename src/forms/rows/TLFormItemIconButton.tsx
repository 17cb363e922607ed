import {useContext, type ComponentType} from 'react';
import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {leaveFocus} from '@/ui/inputs/TLTextInput';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from './formItem';

/** Where the glyph stands in the row. All of it takes the finger. */
export type TLFormItemIconSpace = {paddingLeft?: number; paddingRight?: number; marginRight?: number};

type TLFormItemIconButtonProps = {
  Icon: ComponentType<{size: number; color: string}>;
  size: 'md' | 'xl';
  color: string;
  /** What the button does; the row's title says with what. */
  action: string;
  style?: StyleProp<ViewStyle>;
  /** The user may go on typing. */
  leavesKeyboard?: boolean;
  onPress: () => void;
};

/** A glyph at the right of a row that does something. */
export function TLFormItemIconButton({
  Icon,
  size,
  color,
  action,
  style,
  leavesKeyboard,
  onPress,
}: TLFormItemIconButtonProps) {
  const {fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  return (
    <Pressable
      {...(leavesKeyboard && leaveFocus)}
      role="button"
      accessibilityLabel={`${action} ${title}`.trim()}
      onPress={onPress}
      style={({pressed}) => [
        {minHeight: TOUCH_TARGET, alignSelf: 'stretch', justifyContent: 'center', opacity: pressed ? 0.5 : 1},
        style,
      ]}
    >
      <Icon size={fontSizes[size]} color={color} />
    </Pressable>
  );
}

export function iconSpace({
  paddingLeft = DEFAULT_SPACE,
  paddingRight = DEFAULT_MARGIN,
  marginRight = DEFAULT_MARGIN,
}: TLFormItemIconSpace) {
  return {paddingLeft, paddingRight: paddingRight + marginRight};
}
