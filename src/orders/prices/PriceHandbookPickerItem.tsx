import {memo} from 'react';
import {Text, View} from 'react-native';
import {PickerRow} from '@/forms/pickers/PickerRow';
import {pickerViewItemPropsAreEqual, type PickerViewItemProps} from '@/forms/pickers/PickerViewItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {PriceHandbook} from './priceHandbooks';

/** A price book, with what the company remarks on it. */
export const PriceHandbookPickerItem = memo(function PriceHandbookPickerItem({
  value: {label, extra},
  isSelected,
  onPress,
}: PickerViewItemProps) {
  const {colors, fontSizes} = useAppTheme();
  const {mark} = (extra ?? {}) as Partial<PriceHandbook>;
  return (
    <PickerRow isSelected={isSelected} onPress={onPress}>
      <View style={{flex: 1}}>
        <Text
          numberOfLines={1}
          style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}
        >
          {label}
        </Text>
        {mark ? (
          <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>{mark}</Text>
        ) : null}
      </View>
    </PickerRow>
  );
}, pickerViewItemPropsAreEqual);
