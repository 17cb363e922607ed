import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {billOperations} from '@/documents/operations/billOperations';
import {PanDianDanForm} from './PanDianDanForm';
import {
  panDianDanFormValuesToSaveOrUpdateModel,
  panDianDanModelToFormValuesModel,
  type StockCountFormValues,
} from './panDianDanValues';
import {PanDianDetail} from './PanDianDetail';
import type {StockCountBill} from './StockCountBill';

/** What can be done to a stock count, in its list and in its detail. */
export const panDianOperations = () => billOperations('PDGL', () => new EditPanDianDan());

export const panDianForm: DocumentForm<StockCountBill, StockCountFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdatePanDianDan,
  getDetail: () => new PanDianDetail(),
  getForm: (values) => new PanDianDanForm(values),
  toValues: panDianDanModelToFormValuesModel,
  toSaveBody: panDianDanFormValuesToSaveOrUpdateModel,
};

export class EditPanDianDan extends EditBill<StockCountBill, StockCountFormValues> {
  override documentName = t('business:document.pan_dian_dan.name');
  protected override form = panDianForm;
}
