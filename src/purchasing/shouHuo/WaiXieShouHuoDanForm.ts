import {textsBelow} from '@/i18n/textsBelow';
import {billNumber, billTallySet} from '@/forms/fields/billFields';
import {date, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {FormFieldWaiXieShouHuoItems} from './FormFieldWaiXieShouHuoItems';
import type {OutsourcedReceiptValues} from './shouHuoDanValues';

const text = textsBelow('business:form');

/** Creates and edits a receipt. Its outsourcing order says who delivers, and in whose books it counts. */
export class WaiXieShouHuoDanForm extends Form<OutsourcedReceiptValues> {
  override getFields() {
    return sections(
      [
        ...hidden('id', 'cooperBillId'),
        ...billNumber(text('receipt_number'), this.initialValues.billCode),
        date(text('receipt_date'), 'gatherDate', {required: true}),
        fact(text('outsourcing_unit'), 'cooperator'),
        typed(text('contact_person'), 'linkman'),
        typed(text('contact_phone'), 'phone', {keyboardType: 'numeric'}),
      ],
      [new FormFieldWaiXieShouHuoItems({title: text('receipt_details'), fieldName: 'items', required: true})],
      [typed(text('summary'), 'description'), typed(text('remarks'), 'remark')],
      [new FormFieldImagePicker({title: text('attachments'), fieldName: 'accessories'})],
      [billTallySet(text('billing_tally_set'), {editable: false})],
    );
  }
}
