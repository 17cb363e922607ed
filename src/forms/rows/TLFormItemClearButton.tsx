import {useTranslation} from '@/i18n/useTranslation';
import {CloseCircleOIcon} from '@/ui/icons/AppIcons';
import {iconSpace, TLFormItemIconButton, type TLFormItemIconSpace} from './TLFormItemIconButton';

export function TLFormItemClearButton({onPress, ...space}: TLFormItemIconSpace & {onPress: () => void}) {
  const {t} = useTranslation('components');
  return (
    <TLFormItemIconButton
      Icon={CloseCircleOIcon}
      size="md"
      color="PlaceholderTextColor"
      action={t('form_item.clear')}
      style={iconSpace(space)}
      onPress={onPress}
    />
  );
}
