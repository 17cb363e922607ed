import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billDepartment, billNumber, billTallySetUnlessGiven} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldTiaoZhangItems} from './FormFieldTiaoZhangItems';
import type {AdjustmentFormValues} from './tiaoZhangDanValues';

const text = textsBelow('business:document_list.tiao_zhang_dan.fields');

/** Creates and edits an adjustment. */
export class TiaoZhangDanForm extends Form<AdjustmentFormValues> {
  override getFields() {
    const {billCode, tallySetId} = this.initialValues;
    return sections(
      [
        ...hidden('id', 'customerId', 'adjustType'),
        ...billNumber(text('bill_code'), billCode),
        fact(text('customer'), 'customerName'),
      ],
      [billDate(text('adjust_date'), 'adjustDate'), fact(text('adjust_type'), 'adjustTypeName')],
      [new FormFieldTiaoZhangItems({fieldName: 'items', title: text('adjust_details'), required: true})],
      [
        billDepartment(text('department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('remark'), 'remark'),
        typed(text('summary'), 'description'),
      ],
      billTallySetUnlessGiven(text('billing_account'), tallySetId),
    );
  }
}
