import {useState} from 'react';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {AddressRow} from '@/core/state/referenceLists';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {AddressPicker} from '../pickers/values/customerPickers';
import {useFormItemValueStyle} from '../rows/formItem';
import {TLFormItemAddressButton} from '../rows/TLFormItemAddressButton';
import {TLFormItemClearButton} from '../rows/TLFormItemClearButton';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemTextBox} from '../rows/TLFormItemTextBox';
import {useAutoFocus} from '../rows/useAutoFocus';
import type {AddressValue, FormFieldAddress} from './FormFieldAddress';

const NOWHERE = {lng: '', lat: ''};

export function FormViewItemAddress({
  formField,
  value = {},
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldAddress>) {
  const {title, required, placeholder, autoFocus} = formField.props;
  const {estId, address = '', lng, lat} = value;
  const {t} = useTranslation('components');
  const {color: setColor} = useFormItemValueStyle();
  const open = useOpenScreen();
  const box = useAutoFocus(autoFocus);
  const first = useFirstValue(formField, value);

  const queryKey = ['FormViewItemAddress', 'PickAddress', formField.fieldName];
  useScreenCallbackData<PickerValue<AddressRow>[]>(queryKey, ([picked]) => {
    if (!picked) return;
    onChangeValue({estId, ...picked.extra});
    onTouched();
  });
  const pick = () =>
    open('Picker', {
      picker: new AddressPicker(estId || 0),
      queryKey,
      title: t('form_view_item_address.address_picker_title'),
    });

  /** A changed address lies somewhere else; the one that the form began with has its place back. */
  const type = (text: string) => {
    const place = text === first.address ? {lng: first.lng ?? '', lat: first.lat ?? ''} : NOWHERE;
    onChangeValue({estId, address: text, ...place});
  };
  return (
    <TLFormItemRow
      title={title}
      required={required}
      error={error}
      titleOnTop // beside its title and the buttons only the first words of an address would show
      accessory={
        <>
          {typeof estId === 'number' && (
            <TLFormItemAddressButton color={address && lat && lng ? setColor : undefined} onPress={pick} />
          )}
          {address ? (
            <TLFormItemClearButton onPress={() => onChangeValue({estId, address: '', ...NOWHERE})} />
          ) : null}
        </>
      }
    >
      <TLFormItemTextBox
        ref={box}
        placeholder={placeholder ?? t('form_view_item_address.placeholder')}
        value={address}
        onChangeText={type}
        onBlur={onTouched}
        style={{
          flex: 1,
          minWidth: 0,
          minHeight: TOUCH_TARGET,
          marginTop: -DEFAULT_SPACE,
          marginBottom: -DEFAULT_MARGIN,
        }}
      />
    </TLFormItemRow>
  );
}

/** What the row held when its field was first shown. */
function useFirstValue(formField: FormFieldAddress, value: AddressValue) {
  const [first, setFirst] = useState({formField, value});
  if (first.formField === formField) return first.value;
  setFirst({formField, value});
  return value;
}
