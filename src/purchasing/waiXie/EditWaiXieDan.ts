import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditBillOperation} from '@/documents/operations/billOperations';
import type {OutsourcingOrder} from './OutsourcingOrder';
import {WaiXieDanForm} from './WaiXieDanForm';
import {
  waiXieDanFormValuesToSaveOrUpdateModel,
  waiXieDanModelToFormValuesModel,
  type OutsourcingOrderFormValues,
} from './waiXieDanValues';
import {WaiXieDetail} from './WaiXieDetail';

export const waiXieForm: DocumentForm<OutsourcingOrder, OutsourcingOrderFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateWaiXie,
  getDetail: () => new WaiXieDetail(),
  getForm: (values, isNumberedByHand) => new WaiXieDanForm(values, isNumberedByHand),
  toValues: waiXieDanModelToFormValuesModel,
  toSaveBody: waiXieDanFormValuesToSaveOrUpdateModel,
};

export class EditWaiXieDan extends EditBill<OutsourcingOrder, OutsourcingOrderFormValues> {
  override documentName = t('business:document_titles.outsourcing_order');
  protected override form = waiXieForm;
}

export class EditWaiXieDanOperation extends EditBillOperation<OutsourcingOrder> {
  constructor() {
    super(() => new EditWaiXieDan());
  }
}
