import {textsBelow} from '@/i18n/textsBelow';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {amount} from '../money/amount';
import type {AdjustmentLine} from './tiaoZhangDanItemConverters';

const text = textsBelow('business:forms.tiaozhang');

/** By how much a bill is adjusted. */
export class TiaoZhangDanItemForm extends Form<AdjustmentLine> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      fact(text('bill_number'), 'businessBillCode'),
      fact(text('date'), 'orderDate'),
      fact(text('summary'), 'content'),
      fact(text('amount'), 'totalCost'),
      fact(text('balance'), 'remainCost'),
      amount(text('current_adjustment'), 'thisCost', {autoFocus: this.initialValues.thisCost === undefined}),
    ];
  }
}
