import {toText} from '@/core/util/recordValues';
import {createPriceTypeInfo, getItemHeading, getItemTotals, type PricedItem} from './itemPricing';
import type {ItemAmountAndPriceValues} from './YeWuDanItemAmountAndPriceForm';
import type {ItemSpecificationValues} from './YeWuDanItemSpecificationForm';

/** What the forms of the steps begin with, made of the item as it is so far. */

export const yeWuDanItemFormValuesToSpecificationFormValues = (
  item: PricedItem,
): ItemSpecificationValues => ({
  content: item.content,
  productId: item.productId,
  productName: item.productName,
  specification: item.specification,
  makeRequire: item.makeRequire,
  priceType: item.priceType,
  unit: item.unit,
  unitName: item.unit,
  heading: getItemHeading(item),
  specificationValue: {
    width: toText(item.width) || undefined,
    height: toText(item.height) || undefined,
    lengthType: item.lengthType,
  },
});

export const yeWuDanItemFormValuesToAmountAndPriceFormValues = (
  item: PricedItem,
): ItemAmountAndPriceValues => ({
  heading: getItemHeading(item),
  content: item.content,
  specification: item.specification,
  makeRequire: item.makeRequire,
  priceTypeInfo: createPriceTypeInfo(item.priceTypeName, item.unit),
  unit: item.unit,
  amount: item.amount,
  price: item.price,
  width: item.width,
  height: item.height,
  lengthType: item.lengthType,
  priceType: item.priceType,
  innerBusi: item.innerBusi,
  ...getItemTotals(item),
});
