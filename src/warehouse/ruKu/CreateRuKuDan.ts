import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {StockInFormValues} from './ruKuDanValues';
import {ruKuForm, ruKuOperations} from './ruKuOperations';

/** New stock-ins: today, by the user, into the storehouse that they scan for. */
export class CreateRuKuDan extends CreateNumberedDocument<StockInFormValues> {
  override documentName = t('business:document.ru_ku_dan');
  override title = t('screens:create_document.title_prefix') + t('screens:create_document.ru_ku_dan.title');
  protected override codeRuleKey = 'IN_BILL' as const;
  protected override examineModuleCode = 'RKGL' as const;
  protected override form = ruKuForm;
  protected override operations = ruKuOperations;

  protected override async getDefaultValues(): Promise<StockInFormValues> {
    const [storehouse, tallySet] = await Promise.all([
      RequestParamsUtils.getDefaultScanCodeStorehouseParams(),
      RequestParamsUtils.getBillTallyParams(),
    ]);
    return {
      operType: 'NEW',
      ...storehouse,
      ...tallySet,
      ...RequestParamsUtils.getDefaultManagerParams(),
      inDate: DateUtils.dateToString(new Date()),
    };
  }
}

export const CreateRuKuDanScreen = creationScreen(() => new CreateRuKuDan());
