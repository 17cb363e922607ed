import {textsBelow} from '@/i18n/textsBelow';
import {billAccount, billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {amount} from '../money/amount';
import type {CashTransferFormValues} from './zhuanZhangQuKuanDanValues';

const text = textsBelow('business:form.transfer_withdrawal');

/** Creates and edits a transfer or a withdrawal. */
export class ZhuanZhangQuKuanDanForm extends Form<CashTransferFormValues> {
  constructor(
    values?: CashTransferFormValues,
    private readonly canInputBillCode = false,
  ) {
    super(values);
  }

  override getFields() {
    const {billCode, tallySetId, cost} = this.initialValues;
    return sections(
      [
        ...hidden('id', 'currentAccessories'),
        ...billNumber(text('bill_code'), billCode, this.canInputBillCode),
      ],
      [
        billDate(text('date'), 'transferDate'),
        billAccount(text('from_account'), 'fromAccountId', tallySetId, {required: true}),
        billAccount(text('to_account'), 'toAccountId', tallySetId, {required: true}),
        amount(text('amount'), 'cost', {autoFocus: cost === undefined}),
      ],
      [new FormFieldImagePicker({fieldName: 'accessories', title: text('voucher'), canInputRemark: true})],
      [
        billDepartment(text('department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('description'), 'description'),
      ],
      [billTallySet(text('tally_set'))],
    );
  }
}
