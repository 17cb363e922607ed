import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickValue} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import type {StockTransferFormValues} from './diaoBoDanValues';
import {diaoBoForm, diaoBoOperations} from './diaoBoOperations';

/** New stock transfers: today, by the user. The steps before the form name the storehouses. */
export class CreateDiaoBoDan extends CreateNumberedDocument<StockTransferFormValues> {
  override documentName = t('business:document_titles.transfer_order');
  protected override codeRuleKey = 'ALLO_BILL' as const;
  protected override examineModuleCode = 'DBGL' as const;
  protected override form = diaoBoForm;
  protected override operations = diaoBoOperations;

  protected override async getDefaultValues(): Promise<StockTransferFormValues> {
    return {
      operType: 'NEW',
      alloDate: DateUtils.dateToString(new Date()),
      ...(await RequestParamsUtils.getBillTallyParams()),
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }
}

/** Asks for both storehouses first. */
export const CreateDiaoBoDanScreen = creationWizard(() => {
  const creater = new CreateDiaoBoDan();
  const getPicker = () => new StorehouseAuthorizedPicker();
  return {
    title: t('screens:create_document.title_prefix') + t('screens:create_document.diao_bo_dan.title'),
    creater,
    labels: textsBelow('screens:create_document.diao_bo_dan.steps'),
    steps: (form) => ({
      from_storehouse: pickValue(getPicker, ({value, label}) => {
        const fromStoId = Number(value);
        const itemsValue = {initialStorehouseId: fromStoId, items: []};
        creater.fill({fromStoId, fromStoName: label, itemsValue});
      }),
      to_storehouse: pickValue(getPicker, ({value, label}) =>
        creater.fill({toStoId: Number(value), toStoName: label}),
      ),
      confirm_info: form,
    }),
  };
});
