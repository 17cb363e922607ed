import {OperationService} from '@/core/state/OperationService';
import type {FormField} from '../FormField';
import {BankAccountPicker} from '../pickers/values/BankAccountPicker';
import {DepartmentPicker} from '../pickers/values/departmentPickers';
import {BillingTallySetPicker} from '../pickers/values/settingPickers';
import {choice} from './commonFields';
import {FormFieldDate, type FormFieldDateProps} from './FormFieldDate';
import type {FormFieldPickerProps} from './FormFieldPicker';
import {FormFieldPickerBankAccount} from './FormFieldPickerBankAccount';
import {FormFieldSectionSegmentation} from './FormFieldSectionSegmentation';
import {FormFieldTextInput} from './FormFieldTextInput';
import {FormFieldTitleDesc} from './FormFieldTitleDesc';
import {FormFieldValue} from './FormFieldValue';

/** Rows that the forms of all documents begin and end with, and what decides about them. */

/** What these rows hold. */
export type BillFormValues = {
  id?: number;
  billCode?: string;
  departmentId?: number;
  departmentName?: string;
  managerId?: number;
  managerName?: string;
  tallySetId?: number;
  tallySetName?: string;
};

/** Where the form keeps the tally set, and the accounts look for it. */
const TALLY_SET = 'tallySet';

/** Groups of rows with a gap between them. A group without a visible row gets none. */
export function sections(...groups: FormField[][]): FormField[] {
  const isVisible = (group: FormField[]) => group.some((field) => !(field instanceof FormFieldValue));
  return groups.flatMap((group, place) =>
    isVisible(group) && groups.slice(0, place).some(isVisible)
      ? [new FormFieldSectionSegmentation(), ...group]
      : group,
  );
}

/** Values that the form gives back as they came. */
export const hidden = (...fieldNames: string[]) => fieldNames.map((name) => new FormFieldValue(name));

/** A number, once given, stays. A new one is typed where the company numbers by hand, else the server makes it. */
export function billNumber(title: string, billCode?: string, isNumberedByHand = false) {
  if (billCode) return [new FormFieldTitleDesc({title, fieldName: 'billCode'})];
  return isNumberedByHand ? [new FormFieldTextInput({title, fieldName: 'billCode', required: true})] : [];
}

/** The day of the document. Some users may not change it, unless they are administrators. */
export const billDate = (title: string, fieldName: string, mode?: FormFieldDateProps['mode']) =>
  new FormFieldDate({
    title,
    fieldName,
    mode,
    required: true,
    editable: OperationService.isAdmin || !OperationService.hasOperation('NO_BILL_DATE'),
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
