import {toEditedFiles, type EditedFiles} from '@/core/files/toImageData';
import {getFileChanges} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {CashTransferBill} from './CashTransferBill';

const {bankNameWithAccountName} = DocumentContentUtils;

/** What the form of a transfer holds. The names of the accounts are those with their bank. */
export type CashTransferFormValues = Partial<Omit<CashTransferBill, 'accessories'>> & EditedFiles;

export function zhuanZhangQuKuanDanModelToFormValuesModel(
  transfer: CashTransferBill,
): CashTransferFormValues {
  const {fromBankName, fromAccountName, toBankName, toAccountName} = transfer;
  return {
    ...transfer,
    fromAccountName: bankNameWithAccountName(fromBankName, fromAccountName),
    toAccountName: bankNameWithAccountName(toBankName, toAccountName),
    ...toEditedFiles(transfer.accessories),
  };
}

/** What the server saves. Of the files it sends what has changed. */
export function zhuanZhangQuKuanDanFormValuesToSaveOrUpdateModel(values: CashTransferFormValues) {
  const {id, billCode} = values;
  return {
    id,
    billCode,
    ...numbersOf(values, 'managerId', 'departmentId', 'fromAccountId', 'toAccountId', 'tallySetId', 'cost'),
    ...textsOf(values, 'transferDate', 'managerName', 'description'),
    accessories: getFileChanges(values),
  };
}
