import {useNavigation} from '@react-navigation/native';
import {getSetupPersonParams} from './peopleWithShares';
import type {AppNavigation} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import {useChosenValue} from '../rows/useChosenValue';
import type {FormFieldStafferAndRatio} from './FormFieldStafferAndRatio';

export function FormViewItemStafferAndRatio({
  formField: {props, fieldName},
  value = [],
  error,
  ...row
}: FormViewItemProps<FormFieldStafferAndRatio>) {
  const {title, required, allowMultiSelect} = props;
  const {t} = useTranslation('components');
  const navigation = useNavigation<AppNavigation>();
  const queryKey = ['FormViewItemStafferAndRatio', fieldName];
  const choose = useChosenValue(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={getSetupPersonParams(value).setupNameStr}
      placeholder={t('form_view_item_staffer_and_ratio.please_select')}
      onPress={() =>
        navigation.navigate('StafferAndRatioPicker', {queryKey, initialData: value, title, allowMultiSelect})
      }
      onClear={() => choose(undefined)}
    />
  );
}
