import {useTranslation} from '@/i18n/useTranslation';
import {CloseCircleOIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {iconSpace, TLFormItemIconButton, type TLFormItemIconSpace} from './TLFormItemIconButton';

export function TLFormItemClearButton({onPress, ...space}: TLFormItemIconSpace & {onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemIconButton
      Icon={CloseCircleOIcon}
      size="md"
      color={colors.PlaceholderTextColor}
      action={t('form_item.clear')}
      style={iconSpace(space)}
      leavesKeyboard
      onPress={onPress}
    />
  );
}
