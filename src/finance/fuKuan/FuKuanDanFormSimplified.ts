import {textsBelow} from '@/i18n/textsBelow';
import {billAccount, billNumber} from '@/forms/fields/billFields';
import {typed} from '@/forms/fields/commonFields';
import {fact, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {amount, keyboardFor} from '../money/amount';
import type {SimplePaymentValues} from './fuKuanDanSimplifiedValues';

const text = textsBelow('business:fukuandan_form');

/** Pays a single bill: how much of it, and from which account. */
export class FuKuanDanFormSimplified extends Form<SimplePaymentValues> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    values?: Partial<SimplePaymentValues>,
    private readonly canInputBillCode = false,
  ) {
    super(values);
  }

  override getFields() {
    const {billCode, thisCost, tallySetId} = this.initialValues;
    return [
      ...billNumber(text('fu_kuan_dan_hao'), billCode, this.canInputBillCode),
      ...hidden('payDate', 'managerId', 'managerName', 'departmentId', 'receiverId', 'receiverName'),
      ...hidden('tallySetId', 'item', 'payType'),
      fact(text('amount'), 'cost'),
      fact(text('balance'), 'debtCost'),
      amount(text('payment_amount'), 'thisCost', {autoFocus: !thisCost, keyboardType: keyboardFor(thisCost)}),
      billAccount(text('payment_account'), 'accountId', tallySetId, {required: true}),
      typed(text('summary'), 'description'),
      new FormFieldImagePicker({
        title: text('payment_voucher'),
        fieldName: 'accessories',
        canInputRemark: true,
      }),
    ];
  }
}
