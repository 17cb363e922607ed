import {textsBelow} from '@/i18n/textsBelow';
import {
  billAccount,
  billDate,
  billDepartment,
  billNumber,
  billTallySetUnlessGiven,
} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {FormFieldShouKuanItems} from './FormFieldShouKuanItems';
import type {ReceiptFormValues} from './shouKuanDanValues';

const text = textsBelow('business:receipt_form');

/** Creates and edits a receipt. */
export class ShouKuanDanForm extends Form<ReceiptFormValues> {
  override getFields() {
    const {billCode, tallySetId} = this.initialValues;
    return sections(
      [...hidden('id', 'estId'), ...billNumber(text('bill_code'), billCode), fact(text('payer'), 'estName')],
      [
        billDate(text('receive_date'), 'receiveDate'),
        billAccount(text('receive_account'), 'accountId', tallySetId, {required: true}),
      ],
      [new FormFieldShouKuanItems({fieldName: 'items', title: text('receipt_details'), required: true})],
      [new FormFieldImagePicker({fieldName: 'accessories', title: text('attachments')})],
      [
        billDepartment(text('department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('description'), 'description'),
        typed(text('remark'), 'remark'),
      ],
      billTallySetUnlessGiven(text('tally_set'), tallySetId),
    );
  }
}
