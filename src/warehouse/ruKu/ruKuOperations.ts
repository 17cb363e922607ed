import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import {RuKuDanForm} from './RuKuDanForm';
import {RuKuDetail} from './RuKuDetail';
import {
  ruKuDanFormValuesToSaveOrUpdateModel,
  ruKuDanModelToFormValuesModel,
  type StockInFormValues,
} from './ruKuDanValues';
import type {StockInBill} from './StockInBill';

/** What can be done to a stock-in, in its list and in its detail. */
export const ruKuOperations = () => billOperations('RKGL', () => new EditRuKuDan());

export const ruKuForm: DocumentForm<StockInBill, StockInFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateRuKuDan,
  getDetail: () => new RuKuDetail(),
  getForm: (values) => new RuKuDanForm(values),
  toValues: ruKuDanModelToFormValuesModel,
  toSaveBody: ruKuDanFormValuesToSaveOrUpdateModel,
};

export class EditRuKuDan extends EditBill<StockInBill, StockInFormValues> {
  override documentName = t('business:documents.ru_ku_dan.name');
  protected override form = ruKuForm;
}
