import {DateUtils} from '@/core/dates/DateUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickDocuments, pickValue} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {ListPicker} from '@/forms/pickers/ListPicker';
import {getMoneyDefaults} from '../money/getMoneyDefaults';
import {CaiGouTuiHuoListXZFK} from '../picking/CaiGouTuiHuoListSingleTallySet';
import {WaiXieListXZFK} from '../picking/WaiXiePickerListSingleTallySet';
import {
  caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel,
  waiXieDanModelToFuKuanDanItemSaveOrUpdateModel,
} from './fuKuanDanItemConverters';
import type {PaymentFormValues} from './fuKuanDanValues';
import {fuKuanForm, fuKuanOperations} from './fuKuanOperations';
import type {PaymentItem} from './PaymentBill';

/** New payments: today, for bills that the user has ticked. They are examined later, with the account that has paid. */
export class CreateFuKuanDan extends CreateNumberedDocument<PaymentFormValues> {
  override documentName = t('business:document.payment_order');
  protected override codeRuleKey = 'PAY_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override form = fuKuanForm;
  protected override operations = fuKuanOperations;

  protected override async getDefaultValues(): Promise<PaymentFormValues> {
    const defaults = await getMoneyDefaults(this.initialFormValues.tallySetId);
    return {...defaults, payDate: DateUtils.getNowDate()};
  }
}

const text = textsBelow('business:create_payment');

class PayTypePicker extends ListPicker {
  override readonly name = 'PayTypePicker';

  protected override getAll() {
    return [
      {label: text('types.purchase'), value: 'PURCHASE'},
      {label: text('types.outsource'), value: 'COOPER'},
    ];
  }
}

export const CreateFuKuanDanScreen = creationWizard(() => {
  const creater = new CreateFuKuanDan();
  const payTo = ({id, customerName}: {id: number; customerName: string}) =>
    creater.fill({receiverId: id, receiverName: customerName});
  const pay = (items: PaymentItem[]) => creater.fill({items, tallySetId: items[0]?.tallySetId || undefined});

  const selectType = pickValue(
    () => new PayTypePicker(),
    ({value}) => {
      const payType = value === 'COOPER' ? 'COOPER' : 'PURCHASE';
      creater.fill({payType});
      return payType === 'COOPER' ? 'select_cooperator' : 'select_provider';
    },
  );
  const selectPurchases = pickDocuments(
    (queryKey) => {
      const {receiverId: providerId, receiverName: providerName} = creater.initialFormValues;
      return new CaiGouTuiHuoListXZFK(queryKey, {providerId, providerName});
    },
    (bills) => pay(bills.map(caiGouTuiHuoDanModelToFuKuanDanItemSaveOrUpdateModel)),
  );
  const selectOutsourcing = pickDocuments(
    (queryKey) => {
      const {receiverId: cooperatorId, receiverName: cooperator} = creater.initialFormValues;
      return new WaiXieListXZFK(queryKey, {cooperatorId, cooperatorName: cooperator});
    },
    (orders) => pay(orders.map(waiXieDanModelToFuKuanDanItemSaveOrUpdateModel)),
  );

  return {
    title: text('title'),
    creater,
    labels: textsBelow('business:create_payment.steps'),
    steps: (form) => ({
      select_type: {hidesBar: true, view: selectType},
      ...(creater.initialFormValues.payType === 'COOPER'
        ? {select_cooperator: pickParty('COOPERATOR', payTo), select_outsource_order: selectOutsourcing}
        : {select_provider: pickParty('PROVIDER', payTo), select_purchase_order: selectPurchases}),
      confirm: form,
    }),
  };
});
