import type {PickerValue} from '@/core/util/PickerValue';
import type {FormContext} from '../FormField';
import {BankAccountPicker} from '../pickers/values/BankAccountPicker';
import {FormFieldPicker, type FormFieldPickerProps} from './FormFieldPicker';

type FormFieldPickerBankAccountProps = FormFieldPickerProps & {
  /** The field that holds the tally set whose accounts are offered. */
  tallySetFieldName: string;
};

/** A bank account of the tally set that is chosen elsewhere in the form. */
export class FormFieldPickerBankAccount extends FormFieldPicker<FormFieldPickerBankAccountProps> {
  /** The form asks this after each change: the moment to send the picker to the tally set chosen now. */
  override isValid({formValues}: FormContext) {
    const {picker, tallySetFieldName} = this.props;
    const [tallySet] = (formValues[tallySetFieldName] as PickerValue[] | undefined) ?? [];
    if (tallySet?.value && picker instanceof BankAccountPicker) picker.tallySetId = Number(tallySet.value);
    return true;
  }
}
