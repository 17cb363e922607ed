import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {creationWizard} from '@/documents/creation/creationWizard';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import {getNewSalesValues} from '../terms/getNewSalesValues';
import {EditYeWuDanOperation, yeWuForm} from './EditYeWuDan';
import type {OrderFormValues} from './OrderFormValues';
import {UnexamineYeWuDanOperation} from './yeWuRequestOperations';
import {ExamineYeWuDanOperation} from './yeWuScreenOperations';

/** New orders, as their customer usually has them. */
export class CreateYeWuDan extends CreateNumberedDocument<OrderFormValues> {
  override documentName = t('business:document.business_order');
  protected override codeRuleKey = 'BUSINESS_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override form = yeWuForm;
  protected override operations = () => [
    new CancelDocumentOperation('YWGL'),
    new ExamineYeWuDanOperation(),
    new UnexamineYeWuDanOperation(),
    new EditYeWuDanOperation(),
  ];

  protected override async getDefaultValues(): Promise<OrderFormValues> {
    const values = await getNewSalesValues(this.initialFormValues.customer);
    // Its area is for the user to choose.
    return {...values, areaId: undefined, areaName: undefined, billType: 'N'};
  }

  override getSaveValues(values: OrderFormValues) {
    return {...super.getSaveValues(values), timestamp: Date.now()};
  }
}

export const CreateYeWuDanScreen = creationWizard(() => {
  const creater = new CreateYeWuDan();
  return {
    title: t('screens:create_ye_wu_dan.title'),
    creater,
    labels: textsBelow('screens:create_ye_wu_dan.steps'),
    steps: (form) => ({
      select_customer: pickParty('CLIENT', (customer) => creater.fill({customer})),
      confirm_info: form,
    }),
  };
});
