import type {TLImageData} from '@/core/files/TLImageData';
import {textsBelow} from '@/i18n/textsBelow';
import {billAccount} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {amount} from '../money/amount';
import type {ReceiptItem} from './ReceiptBill';

/** What the short form holds, in which a customer pays for a single order. */
export type OrderReceiptValues = {
  customerId?: number;
  customerName?: string;
  /** The order. */
  item: ReceiptItem;
  accountId?: number;
  accountName?: string;
  /** What is received now. */
  cost?: number;
  description?: string;
  managerId?: number;
  managerName?: string;
  accessories?: TLImageData[];
  tallySetId?: number;
  debtCost?: number;
};

const text = textsBelow('business:payment_collection');

export class YeWuShouKuanForm extends Form<OrderReceiptValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {tallySetId, debtCost} = this.initialValues;
    return sections(
      [
        fact(text('customer_name'), 'customerName'),
        billAccount(text('account'), 'accountId', tallySetId, {required: true}),
        amount(text('amount'), 'cost', {
          placeholder: debtCost ? text('debt_amount', {amount: debtCost}) : undefined,
        }),
        typed(text('description'), 'description'),
        person(text('manager'), 'managerId', {required: true}),
      ],
      [new FormFieldImagePicker({title: text('attachments'), fieldName: 'accessories'})],
      hidden('customerId', 'item', 'tallySetId', 'debtCost'),
    );
  }
}
