import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {billOperations} from '@/documents/operations/billOperations';
import {EditMaterialMove} from '../lines/EditMaterialMove';
import {DiaoBoDanForm} from './DiaoBoDanForm';
import {
  diaoBoDanFormValuesToSaveOrUpdateModel,
  diaoBoDanModelToFormValuesModel,
  type StockTransferFormValues,
} from './diaoBoDanValues';
import {DiaoBoDetail} from './DiaoBoDetail';
import type {StockTransferBill} from './StockTransferBill';

/** What can be done to a stock transfer, in its list and in its detail. */
export const diaoBoOperations = () => billOperations('DBGL', () => new EditDiaoBoDan());

export const diaoBoForm: DocumentForm<StockTransferBill, StockTransferFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateDiaoBo,
  getDetail: () => new DiaoBoDetail(),
  getForm: (values) => new DiaoBoDanForm(values),
  toValues: diaoBoDanModelToFormValuesModel,
  toSaveBody: diaoBoDanFormValuesToSaveOrUpdateModel,
};

export class EditDiaoBoDan extends EditMaterialMove<StockTransferBill, StockTransferFormValues> {
  override documentName = t('business:document.diao_bo_dan.title');
  protected override form = diaoBoForm;
}
