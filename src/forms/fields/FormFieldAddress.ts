import type {AddressRow} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {FormField} from '../FormField';
import {FormViewItemAddress} from './FormViewItemAddress';

/** An address with its place on the map; a saved one brings further facts, such as its delivery area. */
export type AddressValue = Omit<AddressRow, 'lng' | 'lat'> & {
  /** The customer whose saved addresses are offered. The form sets it. */
  estId?: number;
  /** "" without a place. */
  lng?: string | number;
  lat?: string | number;
};

export type FormFieldAddressProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
};

/** An address, typed or taken from those of the customer. */
export class FormFieldAddress extends FormField<AddressValue> {
  constructor(readonly props: FormFieldAddressProps) {
    super(props.fieldName);
  }

  override validate(value: AddressValue | undefined) {
    const {required, title = ''} = this.props;
    return required && !value?.address ? t('business:form_field.address.empty_error', {title}) : undefined;
  }

  override getFormViewItem() {
    return FormViewItemAddress;
  }
}
