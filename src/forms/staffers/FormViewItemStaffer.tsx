import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import {useChosenValue} from '../rows/useChosenValue';
import type {FormFieldStaffer} from './FormFieldStaffer';

export function FormViewItemStaffer({
  formField: {props, fieldName},
  value,
  error,
  ...row
}: FormViewItemProps<FormFieldStaffer>) {
  const {title = '', required, placeholder} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemStaffer', 'pickStaffer', fieldName];
  const choose = useChosenValue(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={value?.stafferName || (value?.id ? t('staffer_picker.anonymous') : undefined)}
      placeholder={placeholder ?? t('form_view.item_staffer.placeholder')}
      onPress={() => open('StafferPicker', {queryKey, title, initialStaffer: value})}
      onClear={() => choose(undefined)}
    />
  );
}
