import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {StockCountFormValues} from './panDianDanValues';
import {panDianForm, panDianOperations} from './panDianOperations';

/** New stock counts: today, by the user, in the storehouse that they scan for. They are examined once they are counted. */
export class CreatePanDianDan extends CreateNumberedDocument<StockCountFormValues> {
  override documentName = t('business:document.pan_dian_dan.title');
  override title = t('screens:create.pandian.title');
  protected override codeRuleKey = 'CHEC_BILL' as const;
  protected override form = panDianForm;
  protected override operations = panDianOperations;

  protected override async getDefaultValues(): Promise<StockCountFormValues> {
    const [{storehouseId, storehouseName}, tallySet] = await Promise.all([
      RequestParamsUtils.getDefaultScanCodeStorehouseParams(),
      RequestParamsUtils.getBillTallyParams(),
    ]);
    return {
      operType: 'NEW',
      checkDate: DateUtils.dateToString(new Date()),
      ...RequestParamsUtils.getDefaultManagerParams(),
      ...tallySet,
      stoId: storehouseId,
      stoName: storehouseName,
    };
  }
}

export const CreatePanDianDanScreen = creationScreen(() => new CreatePanDianDan());
