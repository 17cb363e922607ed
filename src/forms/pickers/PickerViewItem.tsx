import {memo} from 'react';
import type {PickerValue} from '@/core/util/PickerValue';
import {TLOptionItem, TLOptionItemEmptyIcon, TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';

export type PickerViewItemProps = {value: PickerValue; isSelected: boolean; onPress: () => void};

/** A new press handler alone draws no row again: it always acts on the latest state. */
export function pickerViewItemPropsAreEqual(previous: PickerViewItemProps, next: PickerViewItemProps) {
  return previous.value === next.value && previous.isSelected === next.isSelected;
}

export const PickerViewItem = memo(function PickerViewItem({
  value,
  isSelected,
  onPress,
}: PickerViewItemProps) {
  return (
    <TLOptionItem
      title={value.labelWithPrefix || value.label || String(value.value ?? '')}
      rightIcon={isSelected ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon}
      onPress={onPress}
    />
  );
}, pickerViewItemPropsAreEqual);
