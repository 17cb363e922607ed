import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/core/navigation/routes';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {StafferRecord} from '@/core/state/referenceLists';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import type {FormFieldStaffer} from './FormFieldStaffer';

export function FormViewItemStaffer({
  formField: {props, fieldName},
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldStaffer>) {
  const {title = '', required, placeholder} = props;
  const {t} = useTranslation('components');
  const navigation = useNavigation<AppNavigation>();
  const change = (staffer: StafferRecord | undefined) => {
    onChangeValue(staffer);
    onTouched();
  };
  const queryKey = ['FormViewItemStaffer', 'pickStaffer', fieldName];
  useScreenCallbackData<StafferRecord>(queryKey, change);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={value && (value.stafferName || t('staffer_picker.anonymous'))}
      placeholder={placeholder ?? t('form_view.item_staffer.placeholder')}
      onPress={() => navigation.navigate('StafferPicker', {queryKey, title, initialStaffer: value})}
      onClear={() => change(undefined)}
    />
  );
}
