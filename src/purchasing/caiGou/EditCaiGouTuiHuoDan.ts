import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {CaiGouTuiHuoDanForm} from './CaiGouTuiHuoDanForm';
import {
  caiGouTuiHuoDanFormValuesToSaveOrUpdateModel,
  caiGouTuiHuoDanModelToFormValuesModel,
  type PurchaseFormValues,
} from './caiGouTuiHuoDanValues';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';
import type {PurchaseBill, PurchaseBillType} from './PurchaseBill';

export const caiGouTuiHuoForm = (
  billType: PurchaseBillType,
): DocumentForm<PurchaseBill, PurchaseFormValues> => ({
  endPoint: ServerEndpoints.saveOrUpdateCaiGouTuiHuo,
  getDetail: () => new CaiGouTuiHuoDetail(),
  getForm: (values) => new CaiGouTuiHuoDanForm(billType, values),
  toValues: caiGouTuiHuoDanModelToFormValuesModel,
  toSaveBody: (values) => caiGouTuiHuoDanFormValuesToSaveOrUpdateModel(values, billType),
});

export class EditCaiGouTuiHuoDan extends EditBill<PurchaseBill, PurchaseFormValues> {
  override readonly documentName;
  protected override readonly form;

  constructor(billType: PurchaseBillType) {
    super();
    this.form = caiGouTuiHuoForm(billType);
    this.documentName =
      billType === 'BUY' ? t('business:caigou.purchase_order') : t('business:caigou.purchase_return_order');
  }
}
