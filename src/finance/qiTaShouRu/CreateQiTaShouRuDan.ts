import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {fillForm, pickValue} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {AmountForm} from '../money/AmountForm';
import {getMoneyDefaults} from '../money/getMoneyDefaults';
import {IncomeTypePicker} from './IncomeTypePicker';
import type {OtherIncomeFormValues} from './qiTaShouRuDanValues';
import {qiTaShouRuForm, qiTaShouRuOperations} from './qiTaShouRuOperations';

/** New other income: today, into the account that the tally set uses. It is examined later. */
export class CreateQiTaShouRuDan extends CreateNumberedDocument<OtherIncomeFormValues> {
  override documentName = t('business:document_titles.other_income_order');
  protected override codeRuleKey = 'INCOME_BILL' as const;
  protected override form = qiTaShouRuForm;
  protected override operations = qiTaShouRuOperations;

  protected override async getDefaultValues(): Promise<OtherIncomeFormValues> {
    const tallySet = await RequestParamsUtils.getBillTallyParams();
    const {accountId, accountName, ...defaults} = await getMoneyDefaults(tallySet.tallySetId);
    return {
      ...tallySet,
      ...defaults,
      bankAccountId: accountId,
      bankAccountName: accountName,
      incomeDate: DateUtils.getNowDate(),
    };
  }
}

export const CreateQiTaShouRuDanScreen = creationWizard(() => {
  const creater = new CreateQiTaShouRuDan();
  return {
    title: t('screens:create.qi_ta_shou_ru_dan.title'),
    creater,
    labels: textsBelow('screens:create.qi_ta_shou_ru_dan.steps'),
    steps: (form) => ({
      income_type: pickValue(
        () => new IncomeTypePicker(),
        ({value, label}) => creater.fill({incomeTypeId: Number(value), incomeTypeName: label}),
      ),
      payment_amount: {
        startsWith: '',
        view: fillForm(
          () => new AmountForm(t('screens:create.qi_ta_shou_ru_dan.payment_amount')),
          (values) => creater.fill(values),
        ),
      },
      confirm_info: form,
    }),
  };
});
