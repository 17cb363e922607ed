import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {billAccount, billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {amount} from '../money/amount';
import {IncomeTypePicker} from './IncomeTypePicker';
import type {OtherIncomeFormValues} from './qiTaShouRuDanValues';

const text = textsBelow('business:other_income');

/** Creates and edits other income. */
export class QiTaShouRuDanForm extends Form<OtherIncomeFormValues> {
  override getFields() {
    const {billCode, tallySetId} = this.initialValues;
    return sections(
      [...hidden('id'), ...billNumber(text('bill_code'), billCode)],
      [
        typed(text('payer_name'), 'payerName'),
        billDate(text('income_date'), 'incomeDate'),
        choice(text('income_type'), 'incomeTypeId', new IncomeTypePicker(), {required: true}),
        billAccount(text('bank_account'), 'bankAccountId', tallySetId, {required: true}),
        amount(text('amount'), 'cost'),
      ],
      [new FormFieldImagePicker({fieldName: 'accessories', title: text('upload_voucher'), multiple: false})],
      [
        billDepartment(t('business:form.department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('description'), 'description'),
      ],
      [billTallySet(t('business:form.billing_tally_set'))],
    );
  }
}
