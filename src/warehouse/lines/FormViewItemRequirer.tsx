import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemValueRow} from '@/forms/rows/TLFormItemValueRow';
import {useChosenValue} from '@/forms/rows/useChosenValue';
import type {FormFieldRequirer} from './FormFieldRequirer';
import type {RequirerValue} from './RequirerValue';

export function FormViewItemRequirer({
  formField: {fieldName, props},
  value,
  error,
  ...row
}: FormViewItemProps<FormFieldRequirer>) {
  const {title, eventType, required, placeholder} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['RequirerPicker', fieldName];
  const choose = useChosenValue<RequirerValue>(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={value?.name}
      hasValue={Boolean(value)}
      // A party without a name is chosen all the same.
      placeholder={value ? '' : (placeholder ?? t('form_view.requirer.please_select'))}
      onPress={() => open('RequirerTypePicker', {eventType, queryKey, initialValue: value ?? undefined})}
      onClear={() => choose(undefined)}
    />
  );
}
