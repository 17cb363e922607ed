import {Platform, type KeyboardTypeOptions} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';

const numberPads: (KeyboardTypeOptions | undefined)[] = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** What the keyboards for numbers lack, unless a text box asks for it. Other keyboards stay as they are. */
export function useNumberPad(keyboardType?: KeyboardTypeOptions) {
  const {t} = useTranslation('components');
  if (!numberPads.includes(keyboardType)) return undefined;
  return {
    // On iPhones a key that closes them.
    returnKeyType: 'done',
    inputAccessoryViewButtonLabel: t('form_item.done'),
    // In browsers a decimal point.
    inputMode: Platform.OS === 'web' && keyboardType === 'numeric' ? 'decimal' : undefined,
  } as const;
}
