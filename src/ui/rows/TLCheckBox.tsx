import type {ReactNode} from 'react';
import {Pressable, Text} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {CheckBoxIcon} from '../icons/CheckBoxIcon';
import {useAppTheme} from '../theme/useAppTheme';

type TLCheckBoxProps = {
  isChecked: boolean;
  /** What a screen reader calls it, where the text behind it is not the whole. */
  accessibilityLabel?: string;
  onPress: () => void;
  children: ReactNode;
};

/** A box to tick with a short text behind it, as wide as that. */
export function TLCheckBox({isChecked, accessibilityLabel, onPress, children}: TLCheckBoxProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({pressed}) => ({
        alignSelf: 'flex-start',
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <CheckBoxIcon isChecked={isChecked} />
      <Text style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.LabelColor}}>{children}</Text>
    </Pressable>
  );
}
