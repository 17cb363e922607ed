import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import {useChosenValue} from '../rows/useChosenValue';
import type {FormFieldStafferAndRatio} from './FormFieldStafferAndRatio';
import {getSetupPersonParams} from './peopleWithShares';

export function FormViewItemStafferAndRatio({
  formField: {props, fieldName},
  value = [],
  error,
  ...row
}: FormViewItemProps<FormFieldStafferAndRatio>) {
  const {title, required, allowMultiSelect} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemStafferAndRatio', fieldName];
  const choose = useChosenValue(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={getSetupPersonParams(value).setupNameStr}
      placeholder={t('form_view_item_staffer_and_ratio.please_select')}
      onPress={() => open('StafferAndRatioPicker', {queryKey, initialData: value, title, allowMultiSelect})}
      onClear={() => choose(undefined)}
    />
  );
}
