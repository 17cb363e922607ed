import type {StyleProp, ViewStyle} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {FormatListBulletedIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLFormItemIconButton} from './TLFormItemIconButton';

/** Opens a list of what could stand in the text box. */
export function TLFormItemListButton({style, onPress}: {style?: StyleProp<ViewStyle>; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemIconButton
      Icon={FormatListBulletedIcon}
      size="xl"
      color={colors.SecondaryLabelColor}
      action={t('form_item.choose')}
      style={[{paddingHorizontal: DEFAULT_MARGIN}, style]}
      onPress={onPress}
    />
  );
}
