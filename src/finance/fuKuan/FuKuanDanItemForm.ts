import {textsBelow} from '@/i18n/textsBelow';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {amount, keyboardFor} from '../money/amount';
import type {PaymentItem} from './PaymentBill';

const text = textsBelow('business:payment_form');

/** How much of a bill is paid; less than 0 for what went back to the supplier. */
export class FuKuanDanItemForm extends Form<PaymentItem> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      fact(text('bill_number'), 'purchaseBillCode'),
      fact(text('date'), 'purchaseDate'),
      fact(text('summary'), 'content'),
      fact(text('amount'), 'totalCost'),
      fact(text('balance'), 'remainCost'),
      amount(text('current_payment'), 'thisCost', {keyboardType: keyboardFor(this.initialValues.thisCost)}),
    ];
  }
}
