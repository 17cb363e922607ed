import {FormField} from '../FormField';

/** Carries a value of the record, such as its id, through the form unseen. */
export class FormFieldValue extends FormField {
  override getFormViewItem() {
    return () => null;
  }
}
