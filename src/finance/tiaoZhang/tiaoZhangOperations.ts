import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {AdjustmentBill} from './AdjustmentBill';
import {TiaoZhangDanForm} from './TiaoZhangDanForm';
import {
  tiaoZhangDanFormValuesToSaveOrUpdateModel,
  tiaoZhangDanModelToFormValuesModel,
  type AdjustmentFormValues,
} from './tiaoZhangDanValues';
import {TiaoZhangDetail} from './TiaoZhangDetail';

/** What can be done to an adjustment, in its list and in its detail. */
export const tiaoZhangOperations = () => billOperations('TZGL', () => new EditTiaoZhangDan());

export const tiaoZhangForm: DocumentForm<AdjustmentBill, AdjustmentFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateTiaoZhang,
  getDetail: () => new TiaoZhangDetail(),
  getForm: (values) => new TiaoZhangDanForm(values),
  toValues: tiaoZhangDanModelToFormValuesModel,
  toSaveBody: tiaoZhangDanFormValuesToSaveOrUpdateModel,
};

export class EditTiaoZhangDan extends EditBill<AdjustmentBill, AdjustmentFormValues> {
  override documentName = t('business:document_types.tiao_zhang_dan');
  protected override form = tiaoZhangForm;
}
