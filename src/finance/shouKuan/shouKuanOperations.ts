import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {ReceiptBill} from './ReceiptBill';
import {ShouKuanDanForm} from './ShouKuanDanForm';
import {
  shouKuanDanFormValuesToSaveOrUpdateModel,
  shouKuanDanModelToFormValuesModel,
  type ReceiptFormValues,
} from './shouKuanDanValues';
import {ShouKuanDetail} from './ShouKuanDetail';

/** What can be done to a receipt, in its list and in its detail. */
export const shouKuanOperations = () => billOperations('SKGL', () => new EditShouKuanDan());

export const shouKuanForm: DocumentForm<ReceiptBill, ReceiptFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateShouKuan,
  getDetail: () => new ShouKuanDetail(),
  getForm: (values) => new ShouKuanDanForm(values),
  toValues: shouKuanDanModelToFormValuesModel,
  toSaveBody: shouKuanDanFormValuesToSaveOrUpdateModel,
};

export class EditShouKuanDan extends EditBill<ReceiptBill, ReceiptFormValues> {
  override documentName = t('business:documents.receipt_document');
  protected override form = shouKuanForm;
}
