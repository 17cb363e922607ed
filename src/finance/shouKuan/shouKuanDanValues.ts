import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, sumOf, textsOf} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ReceiptBill, ReceiptItem} from './ReceiptBill';
import {shouKuanDanItemModelToFormValuesModel} from './shouKuanDanItemConverters';

/** What the form of a receipt holds. */
export type ReceiptFormValues = Partial<Omit<ReceiptBill, 'items' | 'accessories'>> & {
  items?: ReceiptItem[];
  accessories?: TLImageData[];
};

export function shouKuanDanModelToFormValuesModel(receipt: ReceiptBill): ReceiptFormValues {
  const {bankName, accountName, items, accessories} = receipt;
  return {
    ...receipt,
    accountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
    items: items?.map(shouKuanDanItemModelToFormValuesModel),
    accessories: accessoriesToImageDatas(accessories),
  };
}

/** What the server saves. Every save sends all lines and all files. */
export function shouKuanDanFormValuesToSaveOrUpdateModel(values: ReceiptFormValues) {
  const {id, billCode, items = [], accessories} = values;
  return {
    id,
    billCode,
    ...numbersOf(values, 'estId', 'managerId', 'departmentId', 'tallySetId', 'accountId'),
    ...textsOf(values, 'receiveDate', 'managerName', 'description', 'remark'),
    cost: sumOf(items, 'thisCost'),
    accessories: imageDatasToUploadSuccessResults(accessories),
    items: items.map(shouKuanDanItemModelToFormValuesModel),
  };
}
