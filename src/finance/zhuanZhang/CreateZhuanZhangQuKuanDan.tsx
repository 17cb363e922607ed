import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickValue, skippable} from '@/documents/creation/creationSteps';
import {creationWizard, type StepView} from '@/documents/creation/creationWizard';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {GetTallySetStep} from './GetTallySetStep';
import type {CashTransferFormValues} from './zhuanZhangQuKuanDanValues';
import {zhuanZhangQuKuanForm, zhuanZhangQuKuanOperations} from './zhuanZhangQuKuanOperations';

/** New transfers: today, by the user. The tally set comes from the step before the accounts. They are examined later. */
export class CreateZhuanZhangQuKuanDan extends CreateNumberedDocument<CashTransferFormValues> {
  override documentName = t('business:document_types.zhuan_zhang_qu_kuan_dan');
  protected override codeRuleKey = 'TRANSFER_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override form = zhuanZhangQuKuanForm;
  protected override operations = zhuanZhangQuKuanOperations;

  protected override async getDefaultValues(): Promise<CashTransferFormValues> {
    return {
      transferDate: DateUtils.getNowDate(),
      ...RequestParamsUtils.getDefaultDepartmentParams(),
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }
}

/** Asks for both accounts first. */
export const CreateZhuanZhangQuKuanDanScreen = creationWizard(() => {
  const creater = new CreateZhuanZhangQuKuanDan();
  const getPicker = () => new BankAccountPicker(creater.initialFormValues.tallySetId);

  const getTallySet: StepView = ({next}) => (
    <GetTallySetStep
      onSuccess={({id, name}) => {
        creater.fill({tallySetId: id, tallySetName: name});
        next();
      }}
    />
  );
  return {
    title: t('screens:create_transfer_withdrawal.title'),
    creater,
    labels: textsBelow('screens:create_transfer_withdrawal.steps'),
    steps: (form) => ({
      get_tally_set: {label: undefined, hidesBar: true, view: getTallySet},
      withdrawal_account: skippable(
        pickValue(getPicker, ({value, label}) =>
          creater.fill({fromAccountId: Number(value), fromAccountName: label}),
        ),
      ),
      deposit_account: skippable(
        pickValue(getPicker, ({value, label}) =>
          creater.fill({toAccountId: Number(value), toAccountName: label}),
        ),
      ),
      confirm_info: form,
    }),
  };
});
