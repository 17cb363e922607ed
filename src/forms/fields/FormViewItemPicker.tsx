import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {joinLabels} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemEditButton} from '../rows/TLFormItemEditButton';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import {useChosenValue} from '../rows/useChosenValue';
import {EditForm} from './EditForm';
import type {FormFieldPicker} from './FormFieldPicker';

export function FormViewItemPicker({
  formField,
  value = [],
  error,
  ...row
}: FormViewItemProps<FormFieldPicker>) {
  const {props, fieldName} = formField;
  const {picker, title = '', required, placeholder, editable, manuallyInputValue} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const pickedKey = ['FormViewItemPicker', 'Picked', picker.name, fieldName];
  const editedKey = ['FormViewItemPicker', 'Edited', picker.name, fieldName];
  const choose = useChosenValue(pickedKey, row);
  useScreenCallbackData<{name: string}>(editedKey, ({name}) =>
    choose([{label: name, value: manuallyInputValue ?? name}]),
  );

  const pick = () =>
    open('Picker', {
      picker,
      queryKey: pickedKey,
      title,
      allowMultiSelect: props.allowMultiSelect,
      initialParams: props.initialParams,
      initialSelectedValues: value,
    });
  const typeByHand = () =>
    open('Form', {
      title: t('form_picker.manual_input'),
      form: new EditForm(title || t('form_picker.material')),
      queryKey: editedKey,
    });
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={joinLabels(value)}
      hasValue={value.length > 0}
      placeholder={placeholder ?? t('form_picker.please_select')}
      lockedPlaceholder={placeholder ?? t('form_picker.not_editable')}
      editable={editable}
      buttons={props.canManuallyInput && <TLFormItemEditButton onPress={typeByHand} />}
      onPress={pick}
      onClear={() => choose(undefined)}
    />
  );
}
