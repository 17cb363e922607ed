import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {getSaveOrUpdateItems} from '@/documents/creation/getSaveOrUpdateItems';
import type {OutsourcingItemValues, OutsourcingOrderItem} from './OutsourcingItem';

/** What the server is told of the items when an outsourcing order is saved. It works out by itself what they cost. */

/** What the form and the record call the same. */
const toCommonBody = (item: OutsourcingItemValues | OutsourcingOrderItem) => ({
  ...numbersOf(item, 'id', 'makeTypeId', 'productId', 'width', 'height', 'amount'),
  ...textsOf(item, 'makeTypeName', 'productName', 'lengthType', 'specification', 'priceType', 'unit'),
  ...textsOf(item, 'makeRequire'),
});

export function waiXieDanItemFormValueToSaveOrUpdateModel(item: OutsourcingItemValues) {
  const [picture] = imageDatasToUploadSuccessResults(item.images);
  return {
    ...toCommonBody(item),
    ...textsOf(item, 'content'),
    ...numbersOf(item, 'price'),
    imageSmall: picture?.smallImg ?? '',
    imageBig: picture?.filePath ?? '',
    businessBillCode: item.businessBillItem?.billCode ?? '',
    businessBillItemId: item.businessBillItem?.id ?? 0,
  };
}

export type OutsourcingItemSaveBody = ReturnType<typeof waiXieDanItemFormValueToSaveOrUpdateModel>;

/** A stored item that is deleted goes as it is. */
export const waiXieDanItemModelToSaveOrUpdateModel = (
  item: OutsourcingOrderItem,
): OutsourcingItemSaveBody => ({
  ...toCommonBody(item),
  content: item.finishedContent ?? '',
  price: item.unitPrice ?? 0,
  ...textsOf(item, 'imageSmall', 'imageBig', 'businessBillCode'),
  ...numbersOf(item, 'businessBillItemId'),
});

/** What has become of the stored items: kept, new or deleted. */
export const getItemChanges = (current: OutsourcingOrderItem[] = [], edited: OutsourcingItemValues[] = []) =>
  getSaveOrUpdateItems(
    current.map(waiXieDanItemModelToSaveOrUpdateModel),
    edited.map(waiXieDanItemFormValueToSaveOrUpdateModel),
  );
