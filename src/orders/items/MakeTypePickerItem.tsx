import {memo} from 'react';
import {Text, useWindowDimensions} from 'react-native';
import {FolderOpenIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {PickerRow} from '@/forms/pickers/PickerRow';
import {pickerViewItemPropsAreEqual, type PickerViewItemProps} from '@/forms/pickers/PickerViewItem';
import type {MakeTypeInTree} from './MakeTypePicker';

const INDENT = 12;

/** A make type at its place in the tree. Those that others stand below can't be chosen. */
export const MakeTypePickerItem = memo(function MakeTypePickerItem({
  value: {label, value, labelWithPrefix, extra},
  isSelected,
  onPress,
}: PickerViewItemProps) {
  const {colors, fontSizes} = useAppTheme();
  const {width} = useWindowDimensions();
  const {_level: level = 0, _hasChildren: hasChildren} = (extra ?? {}) as Partial<MakeTypeInTree>;
  return (
    <PickerRow
      isSelected={isSelected}
      disabled={hasChildren}
      marginLeft={Math.min(INDENT * level, width / 2)}
      onPress={onPress}
    >
      <Text
        style={{
          flex: 1,
          fontSize: fontSizes.md,
          color: hasChildren ? colors.SecondaryLabelColor : colors.LabelColor,
        }}
      >
        {hasChildren ? <FolderOpenIcon size={fontSizes.md} color={colors.SecondaryLabelColor} /> : null}
        {hasChildren ? ' ' : level > 0 ? '  ' : ''}
        {labelWithPrefix || label || String(value ?? '')}
      </Text>
    </PickerRow>
  );
}, pickerViewItemPropsAreEqual);
