import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldBillItems} from '../lines/FormFieldBillItems';
import type {ReceiptItem} from './ReceiptBill';
import {ShouKuanDanItemForm} from './ShouKuanDanItemForm';

const text = textsBelow('components:shou_kuan_items');

/** The sales orders that a receipt pays. */
export class FormFieldShouKuanItems extends FormFieldBillItems<ReceiptItem> {
  override getItemText({businessBillCode, thisCost, content}: ReceiptItem) {
    return {
      heading: businessBillCode,
      desc: text('this_payment') + StringUtils.amountToString(thisCost),
      lines: [{title: text('summary'), desc: content}],
    };
  }

  override getItemEditor(line: ReceiptItem) {
    return {title: text('title'), form: new ShouKuanDanItemForm(line)};
  }
}
