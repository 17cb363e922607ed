import {toEditedFiles, type EditedFiles} from '@/core/files/toImageData';
import {getFileChanges} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {FundLoanBill} from './FundLoanBill';

/** What the form of a loan holds. */
export type FundLoanFormValues = Partial<Omit<FundLoanBill, 'accessories'>> &
  EditedFiles & {
    /** The name of the account with its bank: a save calls it so. */
    receiverName?: string;
  };

export function ziJinJieChuJieRuDanModelToFormValuesModel(loan: FundLoanBill): FundLoanFormValues {
  const {bankName, accountName} = loan;
  return {
    ...loan,
    receiverName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
    ...toEditedFiles(loan.accessories),
  };
}

/** What the server saves. Of the files it sends what has changed. */
export function ziJinJieChuJieRuDanFormValuesToSaveOrUpdateModel(values: FundLoanFormValues) {
  const {id, billCode} = values;
  return {
    id,
    billCode,
    ...numbersOf(values, 'managerId', 'departmentId', 'accountId', 'tallySetId', 'cost'),
    ...textsOf(values, 'loanDate', 'managerName', 'receiverName', 'description', 'borrower', 'backDate'),
    ...textsOf(values, 'billType'),
    accessories: getFileChanges(values),
  };
}
