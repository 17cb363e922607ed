import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {CashTransferBill} from './CashTransferBill';
import {ZhuanZhangQuKuanDanForm} from './ZhuanZhangQuKuanDanForm';
import {
  zhuanZhangQuKuanDanFormValuesToSaveOrUpdateModel,
  zhuanZhangQuKuanDanModelToFormValuesModel,
  type CashTransferFormValues,
} from './zhuanZhangQuKuanDanValues';
import {ZhuanZhangQuKuanDetail} from './ZhuanZhangQuKuanDetail';

/** What can be done to a transfer, in its list and in its detail. */
export const zhuanZhangQuKuanOperations = () => billOperations('ZZQKGL', () => new EditZhuanZhangQuKuanDan());

export const zhuanZhangQuKuanForm: DocumentForm<CashTransferBill, CashTransferFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateZhuanZhangQuKuanDan,
  getDetail: () => new ZhuanZhangQuKuanDetail(),
  getForm: (values, isNumberedByHand) => new ZhuanZhangQuKuanDanForm(values, isNumberedByHand),
  toValues: zhuanZhangQuKuanDanModelToFormValuesModel,
  toSaveBody: zhuanZhangQuKuanDanFormValuesToSaveOrUpdateModel,
};

export class EditZhuanZhangQuKuanDan extends EditBill<CashTransferBill, CashTransferFormValues> {
  override documentName = t('business:document.zhuan_zhang_qu_kuan_dan.name');
  protected override form = zhuanZhangQuKuanForm;
}
