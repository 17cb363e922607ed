import {NumberUtils} from '@/core/util/NumberUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {FormFieldBillItems} from '../lines/FormFieldBillItems';
import type {InvoiceItem} from './InvoiceBill';
import {KaiPiaoDanItemForm} from './KaiPiaoDanItemForm';

const text = textsBelow('components:form_view_item_kai_piao_items');

/** The sales orders that an invoice is for. */
export class FormFieldKaiPiaoItems extends FormFieldBillItems<InvoiceItem> {
  override getItemText({businessBillCode, thisCost, content}: InvoiceItem) {
    return {
      heading: businessBillCode,
      desc: text('this_invoice') + NumberUtils.toString(thisCost),
      lines: [{title: text('summary'), desc: content}],
    };
  }

  override getItemEditor(line: InvoiceItem) {
    return {title: t('business:kaipiao_form.invoice_details'), form: new KaiPiaoDanItemForm(line)};
  }
}
