import {OperationService} from '@/core/state/OperationService';
import type {PickerValue} from '@/core/util/PickerValue';
import type {FormContext} from '../FormField';
import {DepartmentPicker} from '../pickers/values/departmentPickers';
import {BillingTallySetPicker} from '../pickers/values/settingPickers';
import {BankAccountPicker} from '../pickers/values/tallySetPickers';
import {choice, date} from './commonFields';
import type {FormFieldDateProps} from './FormFieldDate';
import {FormFieldPicker, type FormFieldPickerProps} from './FormFieldPicker';
import {FormFieldTextInput} from './FormFieldTextInput';
import {FormFieldTitleDesc, hidden} from './layoutFields';

/** Rows that the forms of all documents begin and end with, and what decides about them. */

/** Where the form keeps the tally set, and the accounts look for it. */
const TALLY_SET = 'tallySet';

/** A number, once given, stays. A new one is typed where the company numbers by hand, else the server makes it. */
export function billNumber(title: string, billCode?: string, isNumberedByHand = false) {
  if (billCode) return [new FormFieldTitleDesc({title, fieldName: 'billCode'})];
  return isNumberedByHand ? [new FormFieldTextInput({title, fieldName: 'billCode', required: true})] : [];
}

/** The day of the document. Some users may not change it, unless they are administrators. Others are a plain `date`. */
export const billDate = (title: string, fieldName: string, options?: Partial<FormFieldDateProps>) =>
  date(title, fieldName, {
    required: true,
    editable: OperationService.isAdmin || !OperationService.hasOperation('NO_BILL_DATE'),
    ...options,
  });

/** Some users may not change the department; here administrators are no exception. */
export const billDepartment = (title: string, options?: Partial<FormFieldPickerProps>) =>
  choice(title, 'departmentId', new DepartmentPicker(), {
    editable: !OperationService.hasOperation('NO_BILL_DEPA'),
    ...options,
  });

/** An account of the document's tally set: of the given one, until another is chosen in the form. */
export const billAccount = (
  title: string,
  valueFieldName: string,
  tallySetId: number | undefined,
  options?: Partial<FormFieldPickerProps>,
) => {
  const {props} = choice(title, valueFieldName, new BankAccountPicker(tallySetId), options);
  return new FormFieldPickerBankAccount({...props, tallySetFieldName: TALLY_SET});
};

/** The tally set that the document belongs to. */
export const billTallySet = (title: string, options?: Partial<FormFieldPickerProps>) =>
  choice(title, 'tallySetId', new BillingTallySetPicker(), {
    fieldName: TALLY_SET,
    required: true,
    ...options,
  });

/** The same where lines of other documents have brought their tally set along: then there is nothing to choose. */
export const billTallySetUnlessGiven = (title: string, tallySetId?: number) =>
  tallySetId ? hidden('tallySetId', 'tallySetName') : [billTallySet(title)];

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
