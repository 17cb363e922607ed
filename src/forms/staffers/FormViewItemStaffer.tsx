import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/core/navigation/routes';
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
  const navigation = useNavigation<AppNavigation>();
  const queryKey = ['FormViewItemStaffer', 'pickStaffer', fieldName];
  const choose = useChosenValue(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={value && (value.stafferName || t('staffer_picker.anonymous'))}
      placeholder={placeholder ?? t('form_view.item_staffer.placeholder')}
      onPress={() => navigation.navigate('StafferPicker', {queryKey, title, initialStaffer: value})}
      onClear={() => choose(undefined)}
    />
  );
}
