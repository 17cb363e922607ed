import {leadingNumber} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {getItemHeading, getItemTotals, toPricing} from '@/orders/items/itemPricing';
import type {MakeType} from '@/orders/items/MakeTypePicker';
import {toItemImages} from '@/orders/items/yeWuDanItemConverters';
import type {PriceItem} from '@/orders/prices/PriceItem';
import {getYeWuProjectWithYeWuProjectPickerList} from '@/orders/select/YeWuItemsList';
import type {BusinessOrderItem} from '@/orders/yeWu/BusinessOrder';
import type {OutsourcingItemValues, OutsourcingOrderItem} from './OutsourcingItem';

/** Whatever an item of an outsourcing order is made of, as its form wants it. */

/** With what follows from the rest. */
export const complete = (item: OutsourcingItemValues): OutsourcingItemValues => ({
  ...item,
  heading: getItemHeading(item),
  priceTypeInfo: StringUtils.join('/', item.priceTypeName, item.unit),
  ...getItemTotals(item),
});

const toTextIfGiven = (number?: number | null) => toText(number) || undefined;

/** What items of sales orders and of outsourcing orders have in common. */
const toCommonValues = (item: BusinessOrderItem | OutsourcingOrderItem): OutsourcingItemValues => ({
  makeTypeId: item.makeTypeId,
  makeTypeName: item.makeTypeName,
  productId: item.productId,
  productName: item.productName,
  width: item.width,
  height: item.height,
  lengthType: item.lengthType,
  specification: item.specification,
  priceType: item.priceType,
  priceTypeName: item.priceType && DocumentContentUtils.getPriceTypeName(item.priceType),
  content: item.finishedContent,
  makeRequire: item.makeRequire,
  unit: item.unit,
  amount: toTextIfGiven(item.amount),
  images: toItemImages(item.imageBig, item.imageSmall),
});

export const waiXieDanItemModelToFormValuesModel = (item: OutsourcingOrderItem): OutsourcingItemValues =>
  complete({
    ...toCommonValues(item),
    id: item.id,
    price: toTextIfGiven(item.unitPrice),
    businessBillItem: getYeWuProjectWithYeWuProjectPickerList(
      item.businessBillItemId || undefined,
      item.businessBillCode || undefined,
    ),
  });

/** An item that the supplier has made before, as a new one. */
export const jiaoYiLiShiToWaiXieDanItemFormValuesModel = (item: OutsourcingOrderItem) => ({
  ...waiXieDanItemModelToFormValuesModel(item),
  id: undefined,
});

/** An item of a sales order that others make. What they get for it is still open. */
export const yeWuDanItemModelToWaiXieDanItemFormValuesModel = (item: BusinessOrderItem, billCode: string) =>
  complete({
    ...toCommonValues(item),
    price: '0',
    businessBillItem: getYeWuProjectWithYeWuProjectPickerList(item.id, billCode),
  });

export const makeTypeModelToWaiXieDanItemFormValuesModel = (makeType: MakeType) =>
  complete({
    makeTypeId: makeType.id,
    makeTypeName: makeType.typeName,
    ...toPricing(makeType.pt || undefined, makeType.pt ? makeType.unit : undefined),
    wcId: makeType.wcId,
    wcName: makeType.wcName,
  });

/** A price of a handbook, or one agreed with the supplier. */
export const priceHandbookModelToWaiXieDanItemFormValuesModel = (price: PriceItem) =>
  complete({
    makeTypeId: price.makeTypeId,
    makeTypeName: price.makeTypeName,
    productId: price.productId,
    productName: price.productName,
    width: leadingNumber(price.width),
    height: leadingNumber(price.height),
    specification: price.specification,
    ...toPricing(price.quotType && price.quotType !== 'ALL' ? price.quotType : undefined, price.unit),
    content: price.content,
    makeRequire: price.makeRequire,
    price: toTextIfGiven(price.price),
    images: toItemImages(price.imageSmall, price.imageSmall),
  });
