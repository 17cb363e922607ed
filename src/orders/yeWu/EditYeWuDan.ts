import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditBillOperation} from '@/documents/operations/billOperations';
import type {BusinessOrder} from './BusinessOrder';
import type {OrderFormValues} from './OrderFormValues';
import {YeWuDanForm} from './YeWuDanForm';
import {yeWuDanFormValuesModelToSaveOrUpdateModel, yeWuDanModelToFormValuesModel} from './yeWuDanValues';
import {YeWuDetail} from './YeWuDetail';

export const yeWuForm: DocumentForm<BusinessOrder, OrderFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateYeWu,
  getDetail: () => new YeWuDetail(),
  getForm: (values, isNumberedByHand) => new YeWuDanForm(values, isNumberedByHand),
  toValues: yeWuDanModelToFormValuesModel,
  toSaveBody: yeWuDanFormValuesModelToSaveOrUpdateModel,
};

export class EditYeWuDan extends EditBill<BusinessOrder, OrderFormValues> {
  override documentName = t('business:document.ye_wu_dan.name');
  protected override form = yeWuForm;
}

export class EditYeWuDanOperation extends EditBillOperation<BusinessOrder> {
  constructor() {
    super(() => new EditYeWuDan());
  }
}
