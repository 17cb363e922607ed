import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditBillOperation} from '@/documents/operations/billOperations';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {
  ExamineFeiYongDanOperation,
  UnexamineFeiYongDanOperation,
} from '../examine/examineWithAccountOperations';
import type {ExpenseBill} from './ExpenseBill';
import {FeiYongDanForm} from './FeiYongDanForm';
import {
  feiYongDanFormValuesToSaveOrUpdateModel,
  feiYongDanModelToFormValuesModel,
  type ExpenseFormValues,
} from './feiYongDanValues';
import {FeiYongDetail} from './FeiYongDetail';

/** What can be done to an expense, in its lists and in its detail. */
export const feiYongOperations = (): DocumentOperation<ExpenseBill>[] => [
  new ExamineFeiYongDanOperation(),
  new UnexamineFeiYongDanOperation(),
  new CancelDocumentOperation('FYGL'),
  new EditBillOperation<ExpenseBill>(() => new EditFeiYongDan()),
];

export const feiYongForm: DocumentForm<ExpenseBill, ExpenseFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateFeiYong,
  getDetail: () => new FeiYongDetail(),
  getForm: (values, isNumberedByHand) => new FeiYongDanForm(values, isNumberedByHand),
  toValues: feiYongDanModelToFormValuesModel,
  toSaveBody: feiYongDanFormValuesToSaveOrUpdateModel,
};

export class EditFeiYongDan extends EditBill<ExpenseBill, ExpenseFormValues> {
  override documentName = t('business:documents.expense_order');
  protected override form = feiYongForm;
}
