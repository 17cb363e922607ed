import {textsBelow} from '@/i18n/textsBelow';
import {billTallySet} from '@/forms/fields/billFields';
import {choice} from '@/forms/fields/commonFields';
import {LadiTypePicker} from '@/forms/pickers/values/orderPickers';
import {YeWuDanForm} from '@/orders/yeWu/YeWuDanForm';

const title = textsBelow('business:forms.bao_jia_dan.title');

/** Creates and edits a quotation: an order without what is settled only when it becomes one. */
export class BaoJiaDanForm extends YeWuDanForm {
  protected override titles = {
    billCode: title('bill_code'),
    orderDate: title('order_date'),
    itemsValue: title('items'),
    cost: title('total_cost'),
  };
  /** Whoever may open a quotation sees its prices. */
  protected override showsAmounts = true;
  protected override attachmentOptions = {};

  protected override getDeliveryFields() {
    return [choice(title('ladi_type'), 'ladiType', new LadiTypePicker())];
  }

  protected override getBillTypeFields() {
    return [];
  }

  /** Has a field name of its own: so another tally set changes nothing about the items, as it does in an order. */
  protected override getTallySetField() {
    return billTallySet(title('bill_tally'), {fieldName: 'billTally'});
  }
}
