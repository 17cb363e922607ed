import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billDepartment, billNumber, billTallySetUnlessGiven} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {NoteTypePicker} from '@/forms/pickers/values/orderPickers';
import {amount} from '../money/amount';
import {FormFieldKaiPiaoItems} from './FormFieldKaiPiaoItems';
import type {InvoiceFormValues} from './kaiPiaoDanValues';

const text = textsBelow('business:kaipiao_form');

/** Creates and edits an invoice, for sales orders or for an amount. */
export class KaiPiaoDanForm extends Form<InvoiceFormValues> {
  override getFields() {
    const {billCode, billType, tallySetId} = this.initialValues;
    return sections(
      [
        ...hidden('id', 'customerId', 'billType'),
        ...billNumber(text('bill_code'), billCode),
        fact(text('customer'), 'customerName'),
        fact(text('register_type'), 'billTypeName'),
      ],
      [
        billDate(text('invoice_date'), 'invoDate'),
        choice(text('invoice_type'), 'ntId', new NoteTypePicker(), {required: true}),
        ...(billType === 'OTHE' ? [amount(text('invoice_amount'), 'cost')] : hidden('cost')),
        typed(text('invoice_code'), 'invoCode'),
        typed(text('invoice_number'), 'invoNo'),
      ],
      billType === 'BUSI'
        ? [new FormFieldKaiPiaoItems({fieldName: 'items', title: text('invoice_details'), required: true})]
        : hidden('items'),
      [new FormFieldImagePicker({fieldName: 'accessories', title: text('invoice_voucher')})],
      [
        typed(text('company_info.name'), 'compName'),
        typed(text('company_info.tax_id'), 'compCode'),
        typed(text('company_info.address_phone'), 'compAddr'),
        typed(text('company_info.bank_account'), 'bankCode'),
        typed(text('company_info.bank_name'), 'bankName'),
      ],
      [
        billDepartment(text('department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('summary'), 'description'),
        typed(text('remarks'), 'remark'),
      ],
      billTallySetUnlessGiven(text('tally_set'), tallySetId),
    );
  }
}
