import {useTranslation} from '@/i18n/useTranslation';
import {EditIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {iconSpace, TLFormItemIconButton, type TLFormItemIconSpace} from './TLFormItemIconButton';

/** For rows whose value can be chosen and also typed by hand. */
export function TLFormItemEditButton({onPress, ...space}: TLFormItemIconSpace & {onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemIconButton
      Icon={EditIcon}
      size="xl"
      color={colors.SecondaryLabelColor}
      action={t('form_item.edit')}
      style={iconSpace(space)}
      onPress={onPress}
    />
  );
}
