import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {creationWizard} from '@/documents/creation/creationWizard';
import {getNewSalesValues} from '@/orders/terms/getNewSalesValues';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {pickParty} from '../select/pickParty';
import {baoJiaForm, baoJiaOperations} from './baoJiaOperations';

/** New quotations: by the user, for a customer as they usually order. */
export class CreateBaoJiaDan extends CreateNumberedDocument<OrderFormValues> {
  override documentName = t('business:document.bao_jia_dan.name');
  protected override codeRuleKey = 'QUOT_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override form = baoJiaForm;
  protected override operations = baoJiaOperations;

  protected override async getDefaultValues(): Promise<OrderFormValues> {
    const values = await getNewSalesValues(this.initialFormValues.customer);
    return {
      ...RequestParamsUtils.getDefaultManagerParams(),
      ...values,
      itemsValue: {...values.itemsValue, innerBusi: 'N'},
    };
  }

  override getSaveValues(values: OrderFormValues) {
    return {...super.getSaveValues(values), timestamp: Date.now()};
  }
}

export const CreateBaoJiaDanScreen = creationWizard(() => {
  const creater = new CreateBaoJiaDan();
  return {
    title: t('screens:create_document.quote_sheet.title'),
    creater,
    labels: textsBelow('screens:create_ye_wu_dan.steps'),
    steps: (form) => ({
      select_customer: pickParty('CLIENT', (customer) => creater.fill({customer})),
      confirm_info: form,
    }),
  };
});
