import {DateUtils} from '@/core/dates/DateUtils';
import type {TallySet} from '@/core/state/LoginData';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {ChuKuDanForm} from './ChuKuDanForm';
import type {StockOutFormValues} from './chuKuDanValues';
import {chuKuForm, chuKuOperations, isForAnyOrder} from './chuKuOperations';

/** New stock-outs: today, by the user, from the storehouse that they scan for. */
export class CreateChuKuDan extends CreateNumberedDocument<StockOutFormValues> {
  override documentName: string = t('business:document_names.stock_out_order');
  override title: string =
    t('screens:create_document.title_prefix') + t('screens:create_document.chu_ku_dan.title');
  protected override codeRuleKey = 'OUT_BILL' as const;
  protected override examineModuleCode = 'CKGL' as const;
  protected override form = chuKuForm;
  protected override operations = chuKuOperations;
  /** Of the orders that it can be for, where they aren't the user's own. */
  protected allTallySets?: TallySet[];

  protected override async getDefaultValues(): Promise<StockOutFormValues> {
    const [origin, outType, allTallySets] = await Promise.all([
      this.getOrigin(),
      RequestParamsUtils.getDefaultOutTypeParams(),
      isForAnyOrder() ? RequestParamsUtils.getAllValidQueryTallySet() : undefined,
    ]);
    this.allTallySets = allTallySets;
    return {
      operType: 'NEW',
      ...origin,
      ...outType,
      ...RequestParamsUtils.getDefaultDepartmentParams(),
      ...RequestParamsUtils.getDefaultManagerParams(),
      outDate: DateUtils.dateToString(new Date()),
    };
  }

  /** The storehouse that the materials leave, and the tally set that they are billed in. */
  protected async getOrigin(): Promise<StockOutFormValues> {
    const {storehouseId: given} = this.initialFormValues;
    const [storehouse, tallySet] = await Promise.all([
      given ? undefined : RequestParamsUtils.getDefaultScanCodeStorehouseParams(),
      RequestParamsUtils.getBillTallyParams(),
    ]);
    const itemsValue = {initialStorehouseId: given ?? storehouse?.storehouseId, items: []};
    return {itemsValue, ...storehouse, ...tallySet};
  }

  override getDocumentForm(values: Partial<StockOutFormValues>) {
    return new ChuKuDanForm(values, this.allTallySets);
  }
}

export const CreateChuKuDanScreen = creationScreen(() => new CreateChuKuDan());
