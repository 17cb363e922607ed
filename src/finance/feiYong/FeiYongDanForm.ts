import {textsBelow} from '@/i18n/textsBelow';
import {billAccount, billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import type {ExpenseFormValues} from './feiYongDanValues';
import {FormFieldFeiYongItem} from './FormFieldFeiYongItem';

const text = textsBelow('business:expense_form.fields');

/** Creates and edits an expense. */
export class FeiYongDanForm extends Form<ExpenseFormValues> {
  constructor(
    values?: ExpenseFormValues,
    private readonly canInputBillCode = false,
  ) {
    super(values);
  }

  override getFields() {
    const {billCode, tallySetId, bindedBusinessBill, allTallySets} = this.initialValues;
    return sections(
      hidden('id', 'operType', 'bindedBusinessBill', 'currentAccessories'),
      billNumber(text('bill_number'), billCode, this.canInputBillCode),
      [
        typed(text('payee'), 'receiverName'),
        billDate(text('expense_date'), 'feeDate'),
        billAccount(text('payment_account'), 'accountId', tallySetId, {required: true}),
      ],
      [
        new FormFieldFeiYongItem({
          fieldName: 'items',
          title: text('expense_details'),
          required: true,
          bindedBusinessBill,
          allTallySets,
        }),
      ],
      [
        new FormFieldImagePicker({
          fieldName: 'accessories',
          title: text('expense_voucher'),
          canInputRemark: true,
        }),
      ],
      [
        billDepartment(text('department'), {required: true}),
        person(text('handler'), 'managerId', {required: true}),
        typed(text('summary'), 'description'),
      ],
      [billTallySet(text('billing_set'))],
    );
  }
}
