import {DateUtils} from '@/core/dates/DateUtils';
import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, remaining, textsOf, toText} from '@/core/util/recordValues';
import type {OutsourcingOrder} from '../waiXie/OutsourcingOrder';
import type {OutsourcingOrderItem} from '../waiXieItems/OutsourcingItem';
import type {OutsourcedReceipt, OutsourcedReceiptItem} from './OutsourcedReceipt';

/** What the form of a receipt holds. */
export type OutsourcedReceiptValues = Partial<Omit<OutsourcedReceipt, 'items' | 'accessories'>> & {
  billCode?: string;
  items?: OutsourcedReceiptItemValues[];
  accessories?: TLImageData[];
};

/** An item of the outsourcing order, and how many of it have come back this time. */
export type OutsourcedReceiptItemValues = Omit<
  OutsourcedReceiptItem,
  'cooperQuantity' | 'currentGatherQuantity'
> & {
  totalAmount?: number;
  /** Still to come, where that is known. */
  remainingAmount?: number;
  /** As it is typed. */
  amount?: string;
};

/** The form reads the fields that it has rows for from the document itself. */
export const waiXieShouHuoDanModelToFormValuesModel = (
  receipt: OutsourcedReceipt,
): OutsourcedReceiptValues => ({
  ...receipt,
  billCode: receipt.gatherBillCode,
  items: (receipt.items ?? []).map(waiXieShouHuoDanItemModelToFormValuesModel),
  accessories: accessoriesToImageDatas(receipt.accessories),
});

export const waiXieShouHuoDanItemModelToFormValuesModel = ({
  cooperQuantity,
  currentGatherQuantity,
  ...item
}: OutsourcedReceiptItem): OutsourcedReceiptItemValues => ({
  ...item,
  totalAmount: cooperQuantity,
  amount: toText(currentGatherQuantity) || undefined,
});

/** A new receipt, today, of all that is still to come of an outsourcing order. */
export const waiXieDanModelToShouHuoDanFormValuesModel = (
  order: OutsourcingOrder,
): OutsourcedReceiptValues => ({
  cooperBillId: order.id,
  cooperator: order.cooperator,
  linkman: order.linkman,
  phone: order.phone,
  gatherDate: DateUtils.getNowDate(),
  items: (order.items ?? [])
    .map(waiXieDanItemModelToShouHuoDanItemFormValuesModel)
    .filter(({remainingAmount}) => remainingAmount),
  description: order.description,
  remark: order.gatherRequire,
  tallySetId: order.tallySetId,
  tallySetName: order.tallySetName,
});

export function waiXieDanItemModelToShouHuoDanItemFormValuesModel(
  item: OutsourcingOrderItem,
): OutsourcedReceiptItemValues {
  const remainingAmount = remaining(item.amount, item.gatheredAmount);
  return {
    cooperBillItemId: item.id,
    makeTypeName: item.makeTypeName,
    content: item.finishedContent,
    productName: item.productName,
    specification: item.specification,
    makeRequire: item.makeRequire,
    totalAmount: item.amount ?? 0,
    remainingAmount,
    amount: toText(remainingAmount),
  };
}

/** What the server saves. Every save sends all lines and files: one that is missing is deleted. */
export const waiXieShouHuoDanFormValuesToSaveOrUpdateModel = (values: OutsourcedReceiptValues) => ({
  id: values.id,
  billCode: values.billCode,
  ...numbersOf(values, 'cooperBillId', 'tallySetId'),
  ...textsOf(values, 'gatherDate', 'description', 'remark', 'linkman', 'phone'),
  accessories: imageDatasToUploadSuccessResults(values.accessories),
  items: (values.items ?? []).map(waiXieShouHuoDanItemFormValuesToSaveOrUpdateModel),
});

export const waiXieShouHuoDanItemFormValuesToSaveOrUpdateModel = (item: OutsourcedReceiptItemValues) =>
  numbersOf(item, 'cooperBillItemId', 'amount');
