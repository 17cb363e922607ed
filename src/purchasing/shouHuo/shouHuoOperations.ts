import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {OutsourcedReceipt} from './OutsourcedReceipt';
import {
  waiXieShouHuoDanFormValuesToSaveOrUpdateModel,
  waiXieShouHuoDanModelToFormValuesModel,
  type OutsourcedReceiptValues,
} from './shouHuoDanValues';
import {WaiXieShouHuoDanForm} from './WaiXieShouHuoDanForm';
import {WaiXieShouHuoDetail} from './WaiXieShouHuoDetail';

/** What can be done to a receipt, in its list and in its detail. */
export const shouHuoOperations = () => billOperations('WXSHGL', () => new EditWaiXieShouHuoDan());

export const shouHuoForm: DocumentForm<OutsourcedReceipt, OutsourcedReceiptValues> = {
  endPoint: ServerEndpoints.saveOrUpdateWaiXieShouHuoDan,
  getDetail: () => new WaiXieShouHuoDetail(),
  getForm: (values) => new WaiXieShouHuoDanForm(values),
  toValues: waiXieShouHuoDanModelToFormValuesModel,
  toSaveBody: waiXieShouHuoDanFormValuesToSaveOrUpdateModel,
};

export class EditWaiXieShouHuoDan extends EditBill<OutsourcedReceipt, OutsourcedReceiptValues> {
  override documentName = t('business:document.wai_xie_shou_huo_dan.name');
  protected override form = shouHuoForm;
}
