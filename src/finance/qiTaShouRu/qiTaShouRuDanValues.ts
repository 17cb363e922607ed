import type {TLImageData} from '@/core/files/TLImageData';
import {imageBigImageSmallToImageDataRemote} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {OtherIncomeBill} from './OtherIncomeBill';

/** What the form of other income holds. */
export type OtherIncomeFormValues = Partial<OtherIncomeBill> & {
  incomeTypeName?: string;
  bankAccountName?: string;
  /** One picture or none. */
  accessories?: TLImageData[];
};

export function qiTaShouRuDanModelToFormValuesModel(income: OtherIncomeBill): OtherIncomeFormValues {
  const {typeName, bankName, accountName, attachFile} = income;
  const image = imageBigImageSmallToImageDataRemote(attachFile);
  return {
    ...income,
    incomeTypeName: typeName,
    bankAccountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
    accessories: image && [image],
  };
}

/** What the server saves. */
export function qiTaShouRuDanFormValuesToSaveOrUpdateModel(values: OtherIncomeFormValues) {
  const [picture] = imageDatasToUploadSuccessResults(values.accessories);
  return {
    id: values.id,
    ...numbersOf(values, 'managerId', 'departmentId', 'incomeTypeId', 'bankAccountId', 'cost', 'tallySetId'),
    ...textsOf(values, 'billCode', 'incomeDate', 'managerName', 'description', 'payerName'),
    attachFile: picture?.filePath ?? '',
  };
}
