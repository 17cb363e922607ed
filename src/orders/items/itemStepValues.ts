import {toText} from '@/core/util/recordValues';
import {getNewInnerBusiModelWithCost} from '../innerBusi/InnerBusinessValue';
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
    width: toSide(item.width),
    height: toSide(item.height),
    lengthType: item.lengthType,
  },
});

/** 0 is a side that nobody has filled in. */
const toSide = (length?: number) => (length ? toText(length) : undefined);

export function yeWuDanItemFormValuesToAmountAndPriceFormValues(item: PricedItem): ItemAmountAndPriceValues {
  const {innerBusi} = item;
  const totals = getItemTotals(item);
  return {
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
    // Another size may have changed what the item costs since its price was typed.
    innerBusi: item.cost === totals.cost ? innerBusi : getNewInnerBusiModelWithCost(innerBusi, totals.cost),
    ...totals,
  };
}
