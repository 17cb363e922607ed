import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditDocument} from '@/documents/creation/EditDocument';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {AnZhuangDanForm} from './AnZhuangDanForm';
import {AnZhuangDetail} from './AnZhuangDetail';
import {AnZhuangFormLimited, type LimitedValues} from './AnZhuangFormLimited';
import {
  anZhuangDanFormValuesToSaveOrUpdateModel,
  anZhuangDanModelToFormValuesModel,
  type InstallationFormValues,
} from './anZhuangDanValues';
import type {InstallationOrder} from './InstallationOrder';

export const anZhuangForm: DocumentForm<InstallationOrder, InstallationFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateAnZhuang,
  getDetail: () => new AnZhuangDetail(),
  getForm: (values, isNumberedByHand) => new AnZhuangDanForm(values, isNumberedByHand),
  toValues: anZhuangDanModelToFormValuesModel,
  toSaveBody: anZhuangDanFormValuesToSaveOrUpdateModel,
};

export class EditAnZhuangDan extends EditBill<InstallationOrder, InstallationFormValues> {
  override documentName = t('business:document.an_zhuang_dan.title');
  protected override form = anZhuangForm;
}

/** Corrects the plan of an order that is examined already. Administrators, too, need the right to it. */
export class EditAnZhuangDanOperationLimited extends DocumentOperationEditDocument<InstallationOrder> {
  override readonly name = t('business:operation.installation_order.edit');
  override readonly privilege = 'SETU_MODI';
  override readonly adminsNeedPrivilege = true;

  override isValid({examined}: InstallationOrder) {
    return examined === 'Y';
  }

  override getEditor() {
    return new EditAnZhuangDanLimited();
  }
}

export class EditAnZhuangDanLimited extends EditDocument<InstallationOrder, LimitedValues> {
  override documentName = t('business:document_types.installation_order');

  override getDocumentDetail() {
    return new AnZhuangDetail();
  }
  override getForm(values?: Partial<LimitedValues>) {
    return new AnZhuangFormLimited(values);
  }
  override getSaveDocumentRequestParams() {
    return {endPoint: ServerEndpoints.saveOrUpdateAnZhuangLimited};
  }

  override getFormInitialData(order: DocumentRecord<InstallationOrder>) {
    const {billCode, setupBillCode, cost, managerId, managerName} = order;
    return {
      ...order,
      billCode: billCode || setupBillCode,
      cost: cost || undefined,
      managerId: managerId || undefined,
      managerName: managerId ? managerName : undefined,
    };
  }

  /** The form also shows facts of the order: they are no part of the change. */
  override getDocumentDataToSave(values: LimitedValues, order: DocumentRecord<InstallationOrder>) {
    const {planStar, planDate, setupIdStr, setupNameStr, remark} = values;
    return {
      ...super.getDocumentDataToSave({planStar, planDate, setupIdStr, setupNameStr, remark}, order),
      id: order.id,
      ...numbersOf(values, 'managerId', 'cost'),
      ...textsOf(values, 'managerName'),
    };
  }
}
