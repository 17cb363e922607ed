import {textsBelow} from '@/i18n/textsBelow';
import {billAccount, billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {date, person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {amount} from '../money/amount';
import type {LoanBillType} from './FundLoanBill';
import type {FundLoanFormValues} from './ziJinJieChuJieRuDanValues';

const text = textsBelow('business:fund_loan');

/** Creates and edits a loan, given or taken. */
export class ZiJinJieChuJieRuDanForm extends Form<FundLoanFormValues> {
  constructor(
    private readonly billType: LoanBillType,
    values?: FundLoanFormValues,
    private readonly canInputBillCode = false,
  ) {
    super({...values, billType});
  }

  override getFields() {
    const {billCode, tallySetId, cost} = this.initialValues;
    const titles =
      this.billType === 'OUT'
        ? {
            billCode: text('bill_code_out'),
            borrower: text('borrower_out'),
            account: text('payment_account'),
            amount: text('payment_amount'),
          }
        : {
            billCode: text('bill_code_in'),
            borrower: text('borrower_in'),
            account: text('receive_account'),
            amount: text('receive_amount'),
          };
    return sections(
      [
        ...hidden('id', 'billType', 'currentAccessories'),
        ...billNumber(titles.billCode, billCode, this.canInputBillCode),
        typed(titles.borrower, 'borrower', {required: true}),
      ],
      [
        billDate(text('date'), 'loanDate'),
        billAccount(titles.account, 'accountId', tallySetId, {
          required: true,
          labelFieldName: 'receiverName',
        }),
        amount(titles.amount, 'cost', {autoFocus: cost === undefined}),
      ],
      [
        new FormFieldImagePicker({
          fieldName: 'accessories',
          title: text('upload_voucher'),
          canInputRemark: true,
        }),
      ],
      [
        date(text('planned_repayment_date'), 'backDate'),
        billDepartment(text('department'), {required: true}),
        person(text('manager'), 'managerId', {required: true}),
        typed(text('summary'), 'description'),
      ],
      [billTallySet(text('billing_set'))],
    );
  }
}
