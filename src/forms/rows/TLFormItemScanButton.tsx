import type {StyleProp, ViewStyle} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {BarCodeScanIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLFormItemIconButton} from './TLFormItemIconButton';

export function TLFormItemScanButton({style, onPress}: {style?: StyleProp<ViewStyle>; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemIconButton
      Icon={BarCodeScanIcon}
      size="xl"
      color={colors.SecondaryLabelColor}
      action={t('form_item.scan')}
      style={[{paddingHorizontal: DEFAULT_MARGIN}, style]}
      onPress={onPress}
    />
  );
}
