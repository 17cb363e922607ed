import {textsBelow} from '@/i18n/textsBelow';
import {date, typed} from '@/forms/fields/commonFields';
import {fact, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import type {SongHuoDanFormValuesModel} from './songHuoDanValues';

const text = textsBelow('business:delivery_form');

/** What can still be changed of a delivery once it is examined. */
export class SongHuoFormLimited extends Form<SongHuoDanFormValuesModel> {
  override getFields() {
    const {deliveryStatus, signed} = this.initialValues;
    const canMove = deliveryStatus && deliveryStatus !== 'DOING' && signed === 'N';
    return sections(
      [
        fact(text('business_bill_code'), 'businessBillCode'),
        fact(text('customer_name'), 'customerName'),
        fact(text('bill_code'), 'billCode'),
        ...(canMove ? [date(text('delivery_date'), 'deliverDate', {required: true})] : []),
        typed(text('logistics_company'), 'deliComp'),
        typed(text('logistics_code'), 'deliCode', {scanner: true, scannerTitle: text('scan_logistics_code')}),
        typed(text('remark'), 'remark'),
      ],
      [new FormFieldImagePicker({title: text('attachments'), fieldName: 'accessories'})],
    );
  }
}
