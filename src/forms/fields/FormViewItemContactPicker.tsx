import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {ContactPicker, type ContactRow} from '../pickers/values/customerPickers';
import {TLFormItemClearButton} from '../rows/TLFormItemClearButton';
import {TLFormItemListButton} from '../rows/TLFormItemListButton';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemTextBox} from '../rows/TLFormItemTextBox';
import {MIN_FORM_ITEM_HEIGHT} from '../rows/TLFormItemTitle';
import type {FormFieldContactPicker} from './FormFieldContactPicker';

export function FormViewItemContactPicker({
  formField: {props, fieldName},
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldContactPicker>) {
  const {title, required, placeholder} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const {contactName = '', estId} = value ?? {};
  const queryKey = ['FormViewItemContactPicker', fieldName];
  useScreenCallbackData<PickerValue<ContactRow>[]>(queryKey, ([picked]) => {
    if (!picked) return;
    onChangeValue({...picked.extra, estId});
    onTouched();
  });
  const accessory = (
    <>
      {estId ? (
        <TLFormItemListButton
          onPress={() => open('Picker', {picker: new ContactPicker(estId), queryKey, title})}
        />
      ) : null}
      {contactName ? (
        <TLFormItemClearButton
          onPress={() => {
            onChangeValue({contactName: '', estId});
            onTouched();
          }}
        />
      ) : null}
    </>
  );
  return (
    <TLFormItemRow title={title} required={required} error={error} accessory={accessory}>
      <TLFormItemTextBox
        placeholder={placeholder ?? t('form_view.contact_picker.please_input')}
        value={contactName}
        onChangeText={(text) => onChangeValue({contactName: text, estId})}
        onBlur={onTouched}
        style={{flex: 1, minWidth: 0, minHeight: MIN_FORM_ITEM_HEIGHT}}
      />
    </TLFormItemRow>
  );
}
