import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import type {OtherIncomeBill} from './OtherIncomeBill';
import {QiTaShouRuDanForm} from './QiTaShouRuDanForm';
import {
  qiTaShouRuDanFormValuesToSaveOrUpdateModel,
  qiTaShouRuDanModelToFormValuesModel,
  type OtherIncomeFormValues,
} from './qiTaShouRuDanValues';
import {QiTaShouRuDetail} from './QiTaShouRuDetail';

/** What can be done to other income, in its list and in its detail. */
export const qiTaShouRuOperations = () => billOperations('QTSLGL', () => new EditQiTaShouRuDan());

export const qiTaShouRuForm: DocumentForm<OtherIncomeBill, OtherIncomeFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateQiTaShouRuDan,
  getDetail: () => new QiTaShouRuDetail(),
  getForm: (values) => new QiTaShouRuDanForm(values),
  toValues: qiTaShouRuDanModelToFormValuesModel,
  toSaveBody: qiTaShouRuDanFormValuesToSaveOrUpdateModel,
};

export class EditQiTaShouRuDan extends EditBill<OtherIncomeBill, OtherIncomeFormValues> {
  override documentName = t('business:document_titles.other_income_order');
  protected override form = qiTaShouRuForm;
}
