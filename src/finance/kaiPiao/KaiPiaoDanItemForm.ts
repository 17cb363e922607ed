import {textsBelow} from '@/i18n/textsBelow';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {amount} from '../money/amount';
import type {InvoiceItem} from './InvoiceBill';

const text = textsBelow('business:forms.kaipiao_dan_item');

/** How much of a sales order is invoiced. */
export class KaiPiaoDanItemForm extends Form<InvoiceItem> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {remainCost} = this.initialValues;
    return [
      fact(text('business_bill_code'), 'businessBillCode'),
      fact(text('order_date'), 'orderDate'),
      fact(text('linkman'), 'linkman'),
      fact(text('content'), 'content'),
      fact(text('total_cost'), 'totalCost'),
      fact(text('remain_cost'), 'remainCost'),
      amount(text('this_cost'), 'thisCost', {
        placeholder: remainCost ? text('remain_cost_placeholder', {amount: remainCost}) : undefined,
      }),
    ];
  }
}
