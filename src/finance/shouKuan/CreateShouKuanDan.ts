import {DateUtils} from '@/core/dates/DateUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickDocuments} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {getMoneyDefaults} from '../money/getMoneyDefaults';
import {YeWuListXZSKD} from '../picking/YeWuListSingleTallySet';
import {yeWuDanModelToShouKuanDanItemFormValuesModel} from './shouKuanDanItemConverters';
import type {ReceiptFormValues} from './shouKuanDanValues';
import {shouKuanForm, shouKuanOperations} from './shouKuanOperations';

/** New receipts: today, for orders that the user has ticked. */
export class CreateShouKuanDan extends CreateNumberedDocument<ReceiptFormValues> {
  override documentName = t('business:document_titles.receipt_order');
  protected override codeRuleKey = 'RECEIVE_BILL' as const;
  protected override examineModuleCode = 'SKGL' as const;
  protected override form = shouKuanForm;
  protected override operations = shouKuanOperations;

  protected override async getDefaultValues(): Promise<ReceiptFormValues> {
    const defaults = await getMoneyDefaults(this.initialFormValues.tallySetId);
    return {...defaults, receiveDate: DateUtils.getNowDate()};
  }
}

export const CreateShouKuanDanScreen = creationWizard(() => {
  const creater = new CreateShouKuanDan();
  return {
    title: t('screens:create.shou_kuan_dan.title'),
    creater,
    labels: textsBelow('screens:create.shou_kuan_dan.steps'),
    steps: (form) => ({
      payer: pickParty('CLIENT', ({id, customerName}) => creater.fill({estId: id, estName: customerName})),
      select_business_order: pickDocuments(
        (queryKey) => {
          const {estId, estName} = creater.initialFormValues;
          return new YeWuListXZSKD(queryKey, {estId, estName});
        },
        (orders) =>
          creater.fill({
            items: orders.map((order) => ({
              ...yeWuDanModelToShouKuanDanItemFormValuesModel(order),
              remainCost: order.debtCost,
            })),
            tallySetId: orders[0]?.tallySetId,
          }),
      ),
      confirm_info: form,
    }),
  };
});
