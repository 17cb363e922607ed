import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import type {LingLiaoDanFormValuesModel} from './lingLiaoDanValues';
import {lingLiaoForm, lingLiaoOperations} from './lingLiaoOperations';

/** New requisitions: today, by the user, from their usual storehouse. Other documents pass the order that they serve. */
export class CreateLingliaoDan extends CreateNumberedDocument<LingLiaoDanFormValuesModel> {
  override documentName = t('business:document.material_requisition');
  override title =
    t('screens:create_document.title_prefix') + t('screens:create_document.ling_liao_dan.title');
  protected override codeRuleKey = 'GET_BILL' as const;
  protected override examineModuleCode = 'LLGL' as const;
  protected override form = lingLiaoForm;
  protected override operations = lingLiaoOperations;

  protected override async getDefaultValues(): Promise<LingLiaoDanFormValuesModel> {
    const [storehouse, tallySet] = await Promise.all([
      RequestParamsUtils.getDefaultScanCodeStorehouseParams(),
      RequestParamsUtils.getBillTallyParams(),
    ]);
    return {
      itemsValue: {initialStorehouseId: storehouse.storehouseId, items: []},
      ...storehouse,
      ...tallySet,
      getStuffDate: DateUtils.getNowDate(),
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }

  override async getInitialFormValues() {
    return {...(await super.getInitialFormValues()), operType: 'ADD' as const};
  }

  override getSaveValues(values: LingLiaoDanFormValuesModel) {
    return {...super.getSaveValues(values), timestamp: Date.now()};
  }
}

export const CreateLingLiaoDanScreen = creationScreen(() => new CreateLingliaoDan());
