import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {RuKuDanForm} from './RuKuDanForm';
import {RuKuDetail} from './RuKuDetail';
import {ruKuDanFormValuesToSaveOrUpdateModel, type StockInFormValues} from './ruKuDanValues';
import {ruKuOperations} from './ruKuOperations';

/** New stock-ins: today, by the user, into the storehouse that he scans for. */
export class CreateRuKuDan extends CreateNumberedDocument<StockInFormValues> {
  override documentName = t('business:document.ru_ku_dan');
  override title = t('screens:create_document.title_prefix') + t('screens:create_document.ru_ku_dan.title');
  protected override codeRuleKey = 'IN_BILL' as const;
  protected override endPoint = ServerEndpoints.saveOrUpdateRuKuDan;
  protected override examineModuleCode = 'RKGL' as const;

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
  override getDocumentForm(values: StockInFormValues) {
    return new RuKuDanForm(values);
  }
  override getSaveValues(values: StockInFormValues) {
    return ruKuDanFormValuesToSaveOrUpdateModel(values);
  }
  override getDocumentDetail() {
    return new RuKuDetail();
  }
  override getDocumentOperations() {
    return ruKuOperations();
  }
}

export const CreateRuKuDanScreen = creationScreen(() => new CreateRuKuDan());
