import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {EditDocument} from '@/documents/creation/EditDocument';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {RuKuDanForm} from './RuKuDanForm';
import {RuKuDetail} from './RuKuDetail';
import {
  ruKuDanFormValuesToSaveOrUpdateModel,
  ruKuDanModelToFormValuesModel,
  type StockInFormValues,
} from './ruKuDanValues';
import type {StockInBill} from './StockInBill';

/** What can be done to a stock-in, in its list and in its detail. */
export const ruKuOperations = () => [
  new ExaminedOperation('RKGL', 'EXAM'),
  new ExaminedOperation('RKGL', 'UNEXAM'),
  new CancelDocumentOperation('RKGL'),
  new EditRuKuDanOperation(),
];

class EditRuKuDanOperation extends DocumentOperationEditDocument<StockInBill> {
  override isValid({examined}: StockInBill) {
    return examined === 'N';
  }
  override getEditor() {
    return new EditRuKuDan();
  }
}

export class EditRuKuDan extends EditDocument<StockInBill, StockInFormValues> {
  override documentName = t('business:documents.ru_ku_dan.name');

  override getDocumentDetail() {
    return new RuKuDetail();
  }
  override getForm(values?: StockInFormValues) {
    return new RuKuDanForm(values);
  }
  override getFormInitialData(bill: StockInBill) {
    return ruKuDanModelToFormValuesModel(bill);
  }
  override getDocumentDataToSave(values: StockInFormValues) {
    return ruKuDanFormValuesToSaveOrUpdateModel(values);
  }
  override getSaveDocumentRequestParams() {
    return {endPoint: ServerEndpoints.saveOrUpdateRuKuDan};
  }
}
