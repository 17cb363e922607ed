import {textsBelow} from '@/i18n/textsBelow';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {FormFieldBillItems} from '../lines/FormFieldBillItems';
import {FuKuanDanItemForm} from './FuKuanDanItemForm';
import type {PaymentItem} from './PaymentBill';

const text = textsBelow('business:form_view');

/** The purchases, returns or outsourcing orders that a payment pays. */
export class FormFieldFuKuanItems extends FormFieldBillItems<PaymentItem> {
  override getItemText({purchaseBillCode, thisCost}: PaymentItem) {
    return {
      heading: purchaseBillCode,
      desc: text('current_payment', DocumentContentUtils.amountOf(thisCost)),
    };
  }

  override getItemEditor(line: PaymentItem) {
    return {title: text('payment_detail'), form: new FuKuanDanItemForm(line)};
  }
}
