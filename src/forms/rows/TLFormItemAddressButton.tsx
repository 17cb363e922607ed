import {useTranslation} from '@/i18n/useTranslation';
import {MapMarkerOutlineIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {iconSpace, TLFormItemIconButton, type TLFormItemIconSpace} from './TLFormItemIconButton';

/** Opens the saved addresses. */
export function TLFormItemAddressButton({
  color,
  onPress,
  ...space
}: TLFormItemIconSpace & {color?: string; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemIconButton
      Icon={MapMarkerOutlineIcon}
      size="xl"
      color={color ?? colors.SecondaryLabelColor}
      action={t('form_item.choose')}
      style={iconSpace(space)}
      onPress={onPress}
    />
  );
}
