import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {costOf, numbersOf, sumOf, textsOf, toText} from '@/core/util/recordValues';
import type {CustomerRef} from '@/customers/Customer';
import {getCustomerWithCustomerListSelect} from '@/customers/select/CustomerListSelect';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {getYeWuProjectWithYeWuProjectPickerList} from '@/orders/select/YeWuItemsList';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {ChanZhiDanItemModel, ChanZhiDanModel} from './ChanZhiDanModel';

/** What the form of an output record holds. It is linked to an order or to one item of an order, never to both. */
export type ChanZhiDanFormValues = Partial<Omit<ChanZhiDanModel, 'items' | 'accessories'>> & {
  businessBill?: {id: number; billCode: string};
  /** `billId` is its order. */
  businessBillItem?: {id: number; billCode: string; billId?: number};
  customer?: Pick<CustomerRef, 'id'>;
  items?: ChanZhiDanItemValues[];
  accessories?: TLImageData[];
};

export type ChanZhiDanItemValues = Omit<ChanZhiDanItemModel, 'amount' | 'unitPrice'> & {
  /** What the user reads for `ovType`. */
  ovTypeName?: string;
  /** Numbers as they are typed. */
  amount?: string;
  unitPrice?: string;
};

/** The form reads the fields that it has rows for from the document itself. */
export function chanZhiDanModelToFormValuesModel(bill: ChanZhiDanModel): ChanZhiDanFormValues {
  const {businessBillId, businessBillCode, businessBillItemId, estId, customerName} = bill;
  const item =
    businessBillItemId && businessBillCode
      ? getYeWuProjectWithYeWuProjectPickerList(businessBillItemId, businessBillCode)
      : undefined;
  // An id without a name is shown as such, so that a save keeps it.
  const shownName = customerName || DocumentContentUtils.nameWithId(customerName, estId);
  return {
    ...bill,
    businessBill: item ? undefined : getBusinessBillWithYeWuListWorkCenter(businessBillId, businessBillCode),
    businessBillItem: item && {...item, billId: businessBillId},
    customer: getCustomerWithCustomerListSelect('CLIENT', estId, shownName),
    items: (bill.items ?? []).map(chanZhiDanItemModelToFormValuesModel),
    accessories: accessoriesToImageDatas(bill.accessories),
  };
}

export const chanZhiDanItemModelToFormValuesModel = (item: ChanZhiDanItemModel): ChanZhiDanItemValues => ({
  ...item,
  ovTypeName: item.ovType,
  amount: toText(item.amount),
  unitPrice: toText(item.unitPrice),
});

/** What the server saves. Every save sends all items and attachments. */
export function chanZhiDanFormValuesToSaveOrUpdateModel(values: ChanZhiDanFormValues) {
  const {id, billCode, businessBill, businessBillItem, customer} = values;
  const items = (values.items ?? []).map(chanZhiDanItemFormValuesToSaveOrUpdateModel);
  return {
    id,
    billCode,
    businessBillId: (businessBill ? businessBill.id : businessBillItem?.billId) ?? 0,
    businessBillCode: (businessBill ?? businessBillItem)?.billCode ?? '',
    businessBillItemId: businessBill ? 0 : (businessBillItem?.id ?? 0),
    estId: customer?.id ?? 0,
    cost: sumOf(items, 'cost'),
    items,
    accessories: imageDatasToUploadSuccessResults(values.accessories),
    ...numbersOf(values, 'departmentId', 'tallySetId'),
    ...textsOf(values, 'outDate', 'remark', 'description'),
  };
}

export function chanZhiDanItemFormValuesToSaveOrUpdateModel(item: ChanZhiDanItemValues) {
  const numbers = numbersOf(item, 'stafferId', 'ovStandardId', 'unitPrice', 'amount');
  return {
    ...numbers,
    ...textsOf(item, 'stafferName', 'description', 'ovStandard', 'ovType', 'unit'),
    cost: costOf(numbers.amount, numbers.unitPrice),
  };
}
