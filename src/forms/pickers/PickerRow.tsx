import type {ReactNode} from 'react';
import {Pressable} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {DEFAULT_OPTION_ITEM_HEIGHT, TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {PickerViewItemProps} from './PickerViewItem';

type PickerRowProps = Pick<PickerViewItemProps, 'isSelected' | 'onPress'> & {
  disabled?: boolean;
  marginLeft?: number;
  children: ReactNode;
};

/** The frame of rows that show more of a value than its name. */
export function PickerRow({isSelected, disabled, marginLeft = 0, children, onPress}: PickerRowProps) {
  const {colors} = useAppTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_MARGIN,
        minHeight: DEFAULT_OPTION_ITEM_HEIGHT,
        padding: DEFAULT_MARGIN,
        paddingLeft: DEFAULT_MARGIN + marginLeft,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      {children}
      {isSelected && <TLOptionItemSelectedIcon />}
      <TLSeparatorLine left={0} right={0} />
    </Pressable>
  );
}
