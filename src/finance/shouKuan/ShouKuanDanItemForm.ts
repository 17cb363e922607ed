import {NumberUtils} from '@/core/util/NumberUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {fact} from '@/forms/fields/layoutFields';
import {readNumberOrZero} from '@/forms/fields/readNumber';
import {Form} from '@/forms/Form';
import {amount} from '../money/amount';
import type {ReceiptItem} from './ReceiptBill';

const text = textsBelow('business:form');

/** What the form holds while the user types. */
type TypedLine = Omit<ReceiptItem, 'thisCost' | 'favCost'> & {thisCost?: string; favCost?: string};

/** How much of a sales order is received, and how much of it is let off. */
export class ShouKuanDanItemForm extends Form<ReceiptItem, TypedLine> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      fact(text('business_bill_code'), 'businessBillCode'),
      fact(text('order_date'), 'orderDate'),
      fact(text('linkman'), 'linkman'),
      fact(text('content'), 'content'),
      fact(text('manager_name'), 'managerName'),
      amount(text('this_cost'), 'thisCost'),
      fact(text('total_cost'), 'totalCost'),
      amount(text('fav_cost'), 'favCost'),
      fact(text('coll_cost'), 'collCost'),
    ];
  }

  /** The discount is taken off what is owed. The amount of an adjusted order is another one. */
  override updateOtherFieldValue(line: TypedLine, fieldName: string) {
    if (fieldName !== 'favCost') return line;
    const {totalCost, collCost, favCost} = line;
    const owed = this.initialValues.remainCost ?? totalCost - collCost;
    return {...line, thisCost: NumberUtils.toString(owed - readNumberOrZero(favCost))};
  }
}
