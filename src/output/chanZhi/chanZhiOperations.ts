import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {EditEnabledBillOperation} from '../EditEnabledBillOperation';
import {ChanZhiDanForm} from './ChanZhiDanForm';
import type {ChanZhiDanModel} from './ChanZhiDanModel';
import {
  chanZhiDanFormValuesToSaveOrUpdateModel,
  chanZhiDanModelToFormValuesModel,
  type ChanZhiDanFormValues,
} from './chanZhiDanValues';
import {ChanZhiDetail} from './ChanZhiDetail';
import {getChanZhiDanFormParams} from './getChanZhiDanFormParams';

/** What can be done to an output record, in its list and in its detail. */
export const chanZhiOperations = (): DocumentOperation<ChanZhiDanModel>[] => [
  new ExaminedOperation('CZGL', 'EXAM'),
  new ExaminedOperation('CZGL', 'UNEXAM'),
  new CancelDocumentOperation('CZGL'),
  new EditEnabledBillOperation(() => new EditChanZhiDan()),
];

export const chanZhiForm: DocumentForm<ChanZhiDanModel, ChanZhiDanFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateChanZhi,
  getDetail: () => new ChanZhiDetail(),
  getForm: (values = {}) => new ChanZhiDanForm(values, getChanZhiDanFormParams(values)),
  toValues: chanZhiDanModelToFormValuesModel,
  toSaveBody: chanZhiDanFormValuesToSaveOrUpdateModel,
};

export class EditChanZhiDan extends EditBill<ChanZhiDanModel, ChanZhiDanFormValues> {
  override documentName = t('business:chan_zhi_dan.document_name');
  protected override form = chanZhiForm;
}
