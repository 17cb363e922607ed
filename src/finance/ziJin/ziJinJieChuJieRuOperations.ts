import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {FundLoanBill, LoanBillType} from './FundLoanBill';
import {ZiJinJieChuJieRuDanForm} from './ZiJinJieChuJieRuDanForm';
import {
  ziJinJieChuJieRuDanFormValuesToSaveOrUpdateModel,
  ziJinJieChuJieRuDanModelToFormValuesModel,
  type FundLoanFormValues,
} from './ziJinJieChuJieRuDanValues';
import {ZiJinJieChuJieRuDetail} from './ZiJinJieChuJieRuDetail';

/** What can be done to a loan, in its list and in its detail. */
export const ziJinJieChuJieRuOperations = (billType: LoanBillType) =>
  billOperations(billType === 'OUT' ? 'ZJJCGL' : 'ZJJRGL', () => new EditZiJinJieChuJieRuDan(billType));

export const ziJinJieChuJieRuForm = (
  billType: LoanBillType,
): DocumentForm<FundLoanBill, FundLoanFormValues> => ({
  endPoint: ServerEndpoints.saveOrUpdateZiJinJieChuJieRuDan,
  getDetail: () => new ZiJinJieChuJieRuDetail(),
  getForm: (values, isNumberedByHand) => new ZiJinJieChuJieRuDanForm(billType, values, isNumberedByHand),
  toValues: ziJinJieChuJieRuDanModelToFormValuesModel,
  toSaveBody: ziJinJieChuJieRuDanFormValuesToSaveOrUpdateModel,
});

export class EditZiJinJieChuJieRuDan extends EditBill<FundLoanBill, FundLoanFormValues> {
  override documentName;
  protected override form;

  constructor(billType: LoanBillType) {
    super();
    this.documentName =
      billType === 'OUT'
        ? t('business:documents.fund_loan.outbound')
        : t('business:documents.fund_loan.inbound');
    this.form = ziJinJieChuJieRuForm(billType);
  }
}
