import {memo} from 'react';
import {Text, View} from 'react-native';
import {isPhoto} from '@/core/files/AccessoryModel';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {useTranslation} from '@/i18n/useTranslation';
import placeholderPicture from '@/assets/images/image70x70.png';
import {TLImage} from '@/ui/images/TLImage';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {PickerRow} from '../PickerRow';
import {pickerViewItemPropsAreEqual, type PickerViewItemProps} from '../PickerViewItem';
import type {ProductRow} from './ProductPicker';

const PICTURE_SIZE = 50;

/** A product as one knows it: its picture, code and name, and what is left of it. */
export const PickerViewItemProduct = memo(function PickerViewItemProduct({
  value,
  isSelected,
  onPress,
}: PickerViewItemProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {productCode, attachFile, amount} = (value.extra ?? {}) as Partial<ProductRow>;
  const uri = isPhoto(attachFile) && LoginDataServiceUtils.getFileUri(attachFile);
  const small = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};
  return (
    <PickerRow isSelected={isSelected} onPress={onPress}>
      <TLImage
        source={uri ? {uri} : placeholderPicture}
        resizeMode="cover"
        style={{width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: BORDER_RADIUS_SM}}
      />
      <View style={{flex: 1}}>
        {productCode ? (
          <Text numberOfLines={1} style={small}>
            {productCode}
          </Text>
        ) : null}
        <Text style={{fontSize: fontSizes.md, color: colors.LabelColor}}>{value.label}</Text>
        {typeof amount === 'number' && (
          <Text numberOfLines={1} style={small}>
            {t('picker_view_item_product.inventory', {amount: NumberUtils.toString(amount)})}
          </Text>
        )}
      </View>
    </PickerRow>
  );
}, pickerViewItemPropsAreEqual);
