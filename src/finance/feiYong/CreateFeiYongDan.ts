import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {DocumentModule} from '@/documents/operations/examineOperations';
import {withAccount} from '../examine/withAccount';
import {getMoneyDefaults} from '../money/getMoneyDefaults';
import {isForAllTallySets, type BoundOrder, type ExpenseFormValues} from './feiYongDanValues';
import {feiYongForm, feiYongOperations} from './feiYongOperations';

/** New expenses: today, by the user, perhaps for the order from which they came. */
export class CreateFeiYongDan extends CreateNumberedDocument<ExpenseFormValues> {
  override documentName = t('business:fee_document.name');
  override title =
    t('screens:create_document.title_prefix') + t('screens:create_document.fei_yong_dan.title');
  protected override codeRuleKey = 'FEE_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override examineModuleCode = 'FYGL' as const;
  protected override examineName = t('business:fee_document.operations.examine');
  protected override form = feiYongForm;
  protected override operations = feiYongOperations;

  protected override async getDefaultValues(): Promise<ExpenseFormValues> {
    const {bindedBusinessBill, tallySetId} = this.initialFormValues;
    const [tallySet, allTallySets] = await Promise.all([
      RequestParamsUtils.getBillTallyParams(),
      isForAllTallySets() ? RequestParamsUtils.getAllValidQueryTallySet() : undefined,
    ]);
    return {
      operType: 'NEW',
      feeDate: DateUtils.getNowDate(),
      allTallySets,
      ...tallySet,
      ...(await getMoneyDefaults(tallySetId ?? tallySet.tallySetId, getAccountOf(bindedBusinessBill))),
    };
  }

  protected override examineNewDocument(module: DocumentModule, billId: number) {
    return super.examineNewDocument(module, billId, withAccount(this.submitted));
  }
}

/** The account that an order names pays for it, too, if it is known whole. */
function getAccountOf({accountId, bankName, accountName}: Partial<BoundOrder> = {}) {
  if (!accountId || !bankName || !accountName) return undefined;
  return {accountId, accountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName)};
}
