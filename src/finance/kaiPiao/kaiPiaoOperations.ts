import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {InvoiceBill} from './InvoiceBill';
import {KaiPiaoDanForm} from './KaiPiaoDanForm';
import {
  kaiPiaoDanFormValuesToSaveOrUpdateModel,
  kaiPiaoDanModelToFormValuesModel,
  type InvoiceFormValues,
} from './kaiPiaoDanValues';
import {KaiPiaoDetail} from './KaiPiaoDetail';

/** What can be done to an invoice, in its list and in its detail. */
export const kaiPiaoOperations = () => billOperations('KPGL', () => new EditKaiPiaoDan());

export const kaiPiaoForm: DocumentForm<InvoiceBill, InvoiceFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateKaiPiaoDan,
  getDetail: () => new KaiPiaoDetail(),
  getForm: (values) => new KaiPiaoDanForm(values),
  toValues: kaiPiaoDanModelToFormValuesModel,
  toSaveBody: kaiPiaoDanFormValuesToSaveOrUpdateModel,
};

export class EditKaiPiaoDan extends EditBill<InvoiceBill, InvoiceFormValues> {
  override documentName = t('business:document.kai_piao_dan.name');
  protected override form = kaiPiaoForm;
}
