import {toEditedFiles, type EditedFiles} from '@/core/files/toImageData';
import {getFileChanges} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {fuKuanDanItemModelToSaveOrUpdateModel} from './fuKuanDanItemConverters';
import type {PaymentBill} from './PaymentBill';

/** What the form of a payment holds. */
export type PaymentFormValues = Partial<Omit<PaymentBill, 'accessories'>> &
  EditedFiles & {receiverName?: string};

export function fuKuanDanModelToFormValuesModel(payment: PaymentBill): PaymentFormValues {
  const {estName, bankName, accountName, items, accessories} = payment;
  return {
    ...payment,
    receiverName: estName,
    accountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
    items: items?.map(fuKuanDanItemModelToSaveOrUpdateModel),
    ...toEditedFiles(accessories),
  };
}

/** What the server saves. Every save sends all lines; of the files it sends what has changed. */
export function fuKuanDanFormValuesToSaveOrUpdateModel(values: PaymentFormValues) {
  const {id, billCode, payType, items = []} = values;
  return {
    id,
    billCode,
    payType,
    ...numbersOf(values, 'receiverId', 'managerId', 'departmentId', 'accountId', 'tallySetId'),
    ...textsOf(values, 'receiverName', 'payDate', 'managerName', 'description', 'remark', 'estaBa'),
    cost: sumOf(items, 'thisCost'),
    items,
    accessories: getFileChanges(values),
  };
}
