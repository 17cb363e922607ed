import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {billOperations} from '@/documents/operations/billOperations';
import {EditMaterialMove} from '../lines/EditMaterialMove';
import {ChuKuDanForm} from './ChuKuDanForm';
import {
  chuKuDanFormValuesToSaveOrUpdateModel,
  chuKuDanModelToFormValuesModel,
  type StockOutFormValues,
} from './chuKuDanValues';
import {ChuKuDetail} from './ChuKuDetail';
import type {StockOutBill} from './StockOutBill';

/** What can be done to a stock-out, in its list and in its detail. */
export const chuKuOperations = () => billOperations('CKGL', () => new EditChuKuDan());

/** In some companies a stock-out may be for an order of any tally set. */
export const isForAnyOrder = () => SystemConfigService.data?.outBusi === 'ALL';

export const chuKuForm: DocumentForm<StockOutBill, StockOutFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateChuKuDan,
  getDetail: () => new ChuKuDetail(),
  getForm: (values) =>
    new ChuKuDanForm(values, isForAnyOrder() ? RequestParamsUtils.getAllQueryTallySet() : undefined),
  toValues: chuKuDanModelToFormValuesModel,
  toSaveBody: chuKuDanFormValuesToSaveOrUpdateModel,
};

export class EditChuKuDan extends EditMaterialMove<StockOutBill, StockOutFormValues> {
  override documentName = t('business:document.outbound_order');
  protected override form = chuKuForm;
}
