import {t} from '@/i18n/translate';
import {FormField} from '../FormField';
import type {ContactRow} from '../pickers/values/customerPickers';
import {FormViewItemContactPicker} from './FormViewItemContactPicker';

/**
 * A name typed by hand, or a contact of the customer with all that is known of them. The form sets `estId`: the
 * customer whose contacts are offered.
 */
export type ContactValue = ContactRow;

export type FormFieldContactPickerProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  placeholder?: string;
};

/** The person to talk to. */
export class FormFieldContactPicker extends FormField<ContactValue> {
  constructor(readonly props: FormFieldContactPickerProps) {
    super(props.fieldName);
  }

  override validate(value: ContactValue | undefined) {
    const {required, title = ''} = this.props;
    if (!required || value?.contactName) return undefined;
    return t('business:validation.field_required', {field: title});
  }

  override getFormViewItem() {
    return FormViewItemContactPicker;
  }
}
