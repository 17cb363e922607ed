import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {getSaveOrUpdateItems} from '@/documents/creation/getSaveOrUpdateItems';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {yeWuDanItemFormValuesToProcessModel} from './itemProcesses';
import type {OrderItemValues} from './OrderItemValues';

/** What the server is told of the items when an order or a quotation is saved. */

/** What the form and the record call the same. */
const toCommonBody = (item: OrderItemValues | BusinessOrderItem) => ({
  id: item.id,
  ...numbersOf(item, 'makeTypeId', 'productId', 'width', 'height', 'amount', 'wcId'),
  ...textsOf(item, 'makeTypeName', 'productName', 'lengthType', 'specification', 'priceType', 'unit'),
  ...textsOf(item, 'makeRequire', 'wcName'),
});

export function yeWuDanItemFormValuesToSaveOrUpdateModel(item: OrderItemValues) {
  const [picture] = imageDatasToUploadSuccessResults(item.images);
  return {
    ...toCommonBody(item),
    ...textsOf(item, 'content'),
    ...numbersOf(item, 'price'),
    imageBig: picture?.filePath ?? '',
    imageSmall: picture?.smallImg ?? '',
    ...numbersOf(item.innerBusi ?? {}, 'innerTsId', 'innerCost', 'innerRate'),
    ...yeWuDanItemFormValuesToProcessModel(item),
  };
}

export type OrderItemSaveBody = ReturnType<typeof yeWuDanItemFormValuesToSaveOrUpdateModel>;

/** A stored item that is deleted goes as it is. */
export const yeWuDanItemModelToSaveOrUpdateModel = (item: BusinessOrderItem) => ({
  ...toCommonBody(item),
  content: item.finishedContent,
  price: item.unitPrice ?? 0,
  imageBig: item.imageBig,
  imageSmall: item.imageSmall,
  ...numbersOf(item, 'innerTsId', 'innerCost', 'innerRate'),
  isCooper: item.isCooper,
  isDesi: item.isDesi,
  isSetup: item.isSetup,
  isDeli: item.isDeli,
});

/** What has become of the stored items: kept, new or deleted. */
export const getItemChanges = (current: BusinessOrderItem[] = [], edited: OrderItemValues[] = []) =>
  getSaveOrUpdateItems<Partial<OrderItemSaveBody>>(
    current.map(yeWuDanItemModelToSaveOrUpdateModel),
    edited.map(yeWuDanItemFormValuesToSaveOrUpdateModel),
  );
