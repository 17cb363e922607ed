import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {getMoneyDefaults} from '../money/getMoneyDefaults';
import type {LoanBillType} from './FundLoanBill';
import type {FundLoanFormValues} from './ziJinJieChuJieRuDanValues';
import {ziJinJieChuJieRuForm, ziJinJieChuJieRuOperations} from './ziJinJieChuJieRuOperations';

const title = textsBelow('screens:create.zi_jin_jie_chu_jie_ru_dan');

/** New loans: today, over the account that the tally set uses. They are examined later. */
export class CreateZiJinJieChuJieRuDan extends CreateNumberedDocument<FundLoanFormValues> {
  override documentName;
  override title;
  protected override codeRuleKey;
  protected override acceptsManualNumber = true;
  protected override form;
  protected override operations;

  constructor(billType: LoanBillType, initialFormValues?: FundLoanFormValues) {
    super(initialFormValues);
    const isOut = billType === 'OUT';
    this.documentName = isOut
      ? t('business:zi_jin_jie_chu_jie_ru_dan.lend_out')
      : t('business:zi_jin_jie_chu_jie_ru_dan.lend_in');
    this.title = isOut ? title('title_out') : title('title_in');
    this.codeRuleKey = isOut ? ('LOAN_BILL_OUT' as const) : ('LOAN_BILL_IN' as const);
    this.form = ziJinJieChuJieRuForm(billType);
    this.operations = () => ziJinJieChuJieRuOperations(billType);
  }

  protected override async getDefaultValues(): Promise<FundLoanFormValues> {
    const tallySet = await RequestParamsUtils.getBillTallyParams();
    const {accountName, ...defaults} = await getMoneyDefaults(
      this.initialFormValues.tallySetId ?? tallySet.tallySetId,
    );
    return {
      ...tallySet,
      ...defaults,
      receiverName: accountName,
      borrower: defaults.managerName,
      loanDate: DateUtils.getNowDate(),
    };
  }
}
