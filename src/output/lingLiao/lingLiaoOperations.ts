import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {EditEnabledBillOperation} from '../EditEnabledBillOperation';
import {LingLiaoDanForm} from './LingLiaoDanForm';
import type {LingLiaoDanModel} from './LingLiaoDanModel';
import {
  lingLiaoDanFormValuesToSaveOrUpdateModel,
  lingLiaoDanModelToFormValuesModel,
  type LingLiaoDanFormValuesModel,
} from './lingLiaoDanValues';
import {LingLiaoDetail} from './LingLiaoDetail';

/** What can be done to a requisition, in its list and in its detail. */
export const lingLiaoOperations = (): DocumentOperation<LingLiaoDanModel>[] => [
  new ExaminedOperation('LLGL', 'EXAM'),
  new ExaminedOperation('LLGL', 'UNEXAM'),
  ...myLingLiaoOperations(),
];

/** What users can do to their own ones. */
export const myLingLiaoOperations = (): DocumentOperation<LingLiaoDanModel>[] => [
  new CancelDocumentOperation('LLGL'),
  new EditEnabledBillOperation(() => new EditLingLiaoDan()),
];

export const lingLiaoForm: DocumentForm<LingLiaoDanModel, LingLiaoDanFormValuesModel> = {
  endPoint: ServerEndpoints.saveOrUpdateLingLiao,
  getDetail: () => new LingLiaoDetail(),
  getForm: (values, isNumberedByHand) => new LingLiaoDanForm(values, isNumberedByHand),
  toValues: lingLiaoDanModelToFormValuesModel,
  toSaveBody: lingLiaoDanFormValuesToSaveOrUpdateModel,
};

export class EditLingLiaoDan extends EditBill<LingLiaoDanModel, LingLiaoDanFormValuesModel> {
  override documentName = t('business:document_titles.material_requisition');
  protected override form = lingLiaoForm;
}
