import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CustomerDetail} from '@/customers/CustomerDetail';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {creationWizard} from '@/documents/creation/creationWizard';
import {billOperations} from '@/documents/operations/billOperations';
import type {PurchasingRoutes} from '../routes';
import {getSupplierAccount} from '../supplierAccount';
import type {PurchaseFormValues} from './caiGouTuiHuoDanValues';
import {caiGouTuiHuoForm, EditCaiGouTuiHuoDan} from './EditCaiGouTuiHuoDan';
import {moduleOf, type PurchaseBillType} from './PurchaseBill';

/** New purchases and returns: now, by the user, into the storehouse that they scan for or out of it. */
export class CreateCaiGouTuiHuoDan extends CreateNumberedDocument<PurchaseFormValues> {
  override readonly documentName;
  protected override readonly codeRuleKey;
  protected override readonly form;
  protected override readonly operations;

  constructor(billType: PurchaseBillType, initialFormValues?: PurchaseFormValues) {
    super(initialFormValues);
    const isPurchase = billType === 'BUY';
    this.documentName = isPurchase
      ? t('business:document_list.cai_gou_tui_huo.title.purchase')
      : t('business:document_list.cai_gou_tui_huo.title.return');
    this.codeRuleKey = isPurchase ? ('PURCHASE_BILL_BUY' as const) : ('PURCHASE_BILL_BACK' as const);
    this.form = caiGouTuiHuoForm(billType);
    this.operations = () => billOperations(moduleOf(billType), () => new EditCaiGouTuiHuoDan(billType));
  }

  protected override async getDefaultValues(): Promise<PurchaseFormValues> {
    const {customer, tallySetId} = this.initialFormValues;
    const [tallySet, storehouse, supplier] = await Promise.all([
      RequestParamsUtils.getBillTallyParams(),
      RequestParamsUtils.getDefaultScanCodeStorehouseParams(),
      customer && new CustomerDetail().getDocumentDetail(customer),
    ]);
    return {
      operType: 'NEW',
      ...tallySet,
      ...(await getSupplierAccount(supplier, tallySetId ?? tallySet.tallySetId)),
      purchaseDate: DateUtils.getNowDate('YYYY-MM-DD HH:mm'),
      ...storehouse,
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }

  override getSaveValues(values: PurchaseFormValues) {
    return {...super.getSaveValues(values), timestamp: Date.now()};
  }
}

const text = textsBelow('screens:create_caigou_tuihuo_dan');

export const CreateCaiGouTuiHuoDanScreen = creationWizard(
  ({billType}: PurchasingRoutes['CreateCaiGouTuiHuoDan']) => {
    const creater = new CreateCaiGouTuiHuoDan(billType);
    return {
      title: billType === 'BUY' ? text('title_buy') : text('title_return'),
      creater,
      labels: textsBelow('screens:create_caigou_tuihuo_dan.steps'),
      steps: (form) => ({
        select_provider: pickParty('PROVIDER', (customer) => creater.fill({customer})),
        confirm_info: form,
      }),
    };
  },
);
