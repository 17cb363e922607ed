import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditBillOperation} from '@/documents/operations/billOperations';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {
  ExamineFuKuanDanOperation,
  UnexamineFuKuanDanOperation,
} from '../examine/examineWithAccountOperations';
import {FuKuanDanForm} from './FuKuanDanForm';
import {
  fuKuanDanFormValuesToSaveOrUpdateModel,
  fuKuanDanModelToFormValuesModel,
  type PaymentFormValues,
} from './fuKuanDanValues';
import {FuKuanDetail} from './FuKuanDetail';
import type {PaymentBill} from './PaymentBill';

/** What can be done to a payment, in its list and in its detail. */
export const fuKuanOperations = (): DocumentOperation<PaymentBill>[] => [
  new ExamineFuKuanDanOperation(),
  new UnexamineFuKuanDanOperation(),
  new CancelDocumentOperation('FKGL'),
  new EditBillOperation<PaymentBill>(() => new EditFuKuanDan()),
];

export const fuKuanForm: DocumentForm<PaymentBill, PaymentFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateFuKuanDan,
  getDetail: () => new FuKuanDetail(),
  getForm: (values, isNumberedByHand) => new FuKuanDanForm(values, isNumberedByHand),
  toValues: fuKuanDanModelToFormValuesModel,
  toSaveBody: fuKuanDanFormValuesToSaveOrUpdateModel,
};

export class EditFuKuanDan extends EditBill<PaymentBill, PaymentFormValues> {
  override documentName = t('business:documents.payment_order');
  protected override form = fuKuanForm;
}
