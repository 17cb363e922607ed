import {uploadSuccessResultToImageData} from '@/core/files/toImageData';
import {leadingNumber} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import type {YesNo} from '@/documents/Bill';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {PriceItem} from '../prices/PriceItem';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {createPriceTypeInfo, getItemHeading, getItemTotals, toPricing} from './itemPricing';
import {makeTypeModelToYeWuDanItemProcessModel, yeWuDanItemProcessModelToFormValues} from './itemProcesses';
import type {MakeType} from './MakeTypePicker';
import type {OrderItemValues} from './OrderItemValues';

/**
 * Whatever an item of an order or a quotation is made of, as its form wants it. The tally set and whether it does inner
 * business are those of the order.
 */

/** With what follows from the rest. What the server has stored as the amount may be older. */
export const complete = (item: OrderItemValues): OrderItemValues => ({
  ...item,
  heading: getItemHeading(item),
  priceTypeInfo: createPriceTypeInfo(item.priceTypeName, item.unit),
  ...getItemTotals(item),
});

/** The picture of an item. An order may know the small one alone: it must keep that, too. */
export const toItemImages = (path?: string, previewPath?: string) =>
  path || previewPath
    ? [uploadSuccessResultToImageData({fileName: path || '', filePath: path || '', smallImg: previewPath})]
    : [];

const toTextIfGiven = (number?: number | null) => toText(number) || undefined;

export function yeWuDanItemModelToFormValuesModel(
  {cost: _stored, ...item}: BusinessOrderItem,
  tallySetId?: number,
  innerBusi?: YesNo,
): OrderItemValues {
  return complete({
    ...item,
    priceTypeName: DocumentContentUtils.getPriceTypeName(item.priceType),
    content: item.finishedContent,
    amount: toTextIfGiven(item.amount),
    price: toTextIfGiven(item.unitPrice),
    ...yeWuDanItemProcessModelToFormValues(item),
    images: toItemImages(item.imageBig, item.imageSmall),
    innerBusi: {
      tallySetId,
      innerBusi,
      innerTsId: item.innerTsId,
      innerTsName: item.innerTsName,
      innerRate: toTextIfGiven(item.innerRate),
      innerCost: toTextIfGiven(item.innerCost),
    },
  });
}

/** An item that the customer has ordered before, as a new one. */
export const jiaoYiLiShiModelToFormValuesModel = (
  ...of: Parameters<typeof yeWuDanItemModelToFormValuesModel>
) => ({
  ...yeWuDanItemModelToFormValuesModel(...of),
  id: undefined,
});

export function makeTypeModelToYeWuDanItemFormValuesModel(
  makeType: MakeType,
  tallySetId?: number,
  innerBusi?: YesNo,
): OrderItemValues {
  const {id, typeName, pt, unit, wcId, wcName, innerTsId, innerTsName, innerRate} = makeType;
  return complete({
    makeTypeId: id,
    makeTypeName: typeName,
    ...toPricing(pt || undefined, pt ? unit : undefined),
    wcId,
    wcName,
    ...yeWuDanItemProcessModelToFormValues(makeTypeModelToYeWuDanItemProcessModel(makeType)),
    innerBusi: {
      tallySetId,
      innerBusi,
      ...(innerTsId !== tallySetId && {innerTsId, innerTsName}),
      innerRate: toTextIfGiven(innerRate),
    },
  });
}

/** A price of a handbook, or one agreed with the customer. */
export function priceHandbookItemModelToFormValuesModel(
  {quotType, unit, imageSmall, ...item}: PriceItem,
  tallySetId?: number,
  innerBusi?: YesNo,
): OrderItemValues {
  const pricing = toPricing(quotType && quotType !== 'ALL' ? quotType : undefined, unit);
  return {
    ...complete({
      ...item,
      id: undefined,
      ...pricing,
      width: leadingNumber(item.width),
      height: leadingNumber(item.height),
      price: toTextIfGiven(item.price),
      ...yeWuDanItemProcessModelToFormValues(item),
      images: toItemImages(imageSmall, imageSmall),
      innerBusi: {tallySetId, innerBusi},
    }),
    priceTypeInfo: createPriceTypeInfo(pricing.priceTypeName, unit),
  };
}
