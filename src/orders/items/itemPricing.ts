import {OperationService} from '@/core/state/OperationService';
import {NumberUtils, numberToText} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {isUnitOfMeasure} from '@/documents/display/measureUnits';
import {readNumber} from '@/forms/fields/readNumber';
import type {LengthType, PriceType} from '@/forms/pickers/values/itemPickers';
import {getNewInnerBusiModelWithCost, type InnerBusinessValue} from '../innerBusi/InnerBusinessValue';
import {
  getDefaultSpecificationLengthTypeWithPriceType,
  getPriceUnitWithPriceType,
  getTotalAmount,
} from '../PriceAmountUtils';

/** What an item costs: the same rules wherever one is priced, on orders, quotations and outsourcing orders. */

/** An item that is being edited, as far as its price goes. Quantity and price are texts, as typed. */
export type PricedItem = {
  makeTypeId?: number;
  makeTypeName?: string;
  /** 0 for a material typed by hand. */
  productId?: number;
  productName?: string;
  width?: number;
  height?: number;
  lengthType?: LengthType;
  priceType?: PriceType;
  priceTypeName?: string;
  /** What the price counts: square metres, centimetres, or the unit of the pieces. */
  unit?: string;
  content?: string;
  specification?: string;
  makeRequire?: string;
  amount?: string;
  price?: string;
  /** How much of it the price counts, with the unit. */
  totalAmount?: string;
  /** What it comes to. */
  cost?: string;
  innerBusi?: InnerBusinessValue;
};

type Sizes = Pick<PricedItem, 'width' | 'height' | 'lengthType' | 'priceType' | 'amount'>;

/** What the item is called above its forms. */
export const getItemHeading = ({makeTypeName, productName}: PricedItem) =>
  StringUtils.join('-', makeTypeName, productName);

/** "Area(m²)" */
export function createPriceTypeInfo(priceTypeName?: string, unit?: string) {
  return priceTypeName && unit ? `${priceTypeName}(${unit})` : priceTypeName || undefined;
}

/** How a new item is priced and measured. Where no measure is priced, it has the unit that was given for it. */
export const toPricing = (priceType?: PriceType, unit?: string) => ({
  priceType,
  priceTypeName: priceType && DocumentContentUtils.getPriceTypeName(priceType),
  lengthType: getDefaultSpecificationLengthTypeWithPriceType(priceType),
  unit: getPriceUnitWithPriceType(priceType) ?? unit,
});

/** The item, priced another way. A size that was entered stays as long as it was; pieces have no unit of a measure. */
export const priceBy = <Item extends PricedItem>(item: Item, priceType: PriceType): Item => ({
  ...item,
  ...toPricing(priceType, isUnitOfMeasure(item.unit) ? undefined : item.unit),
  ...(item.priceType && (item.width || item.height) && {lengthType: item.lengthType}),
});

/**
 * How much of it is priced, with its unit, and what that costs. Without a quantity or a price that can be read there is
 * nothing to say: "1,200" is not 1.
 */
export function getItemTotals(item: Sizes & Pick<PricedItem, 'price'>) {
  const {width, height, lengthType, priceType} = item;
  // A stored price may have more decimals than one can type: ten thousand pieces make them count.
  const [amount, price] = [item.amount, item.price].map((text) => readNumber(text, 8) || undefined);
  const total = getTotalAmount(width, height, lengthType, priceType, amount);
  const cost = NumberUtils.multiply(total, price);
  return {
    totalAmount: DocumentContentUtils.amountWithUnit(total, getPriceUnitWithPriceType(priceType)),
    cost: cost ? numberToText(cost) : undefined,
  };
}

/** The rule of each form in which quantity and price of an item are typed: its totals follow them. */
export function followAmountAndPrice<Values extends PricedItem>(values: Values, fieldName: string) {
  if (fieldName !== 'amount' && fieldName !== 'price') return values;
  const {totalAmount, cost} = getItemTotals(values);
  return {
    ...values,
    totalAmount: fieldName === 'amount' ? totalAmount : values.totalAmount,
    cost,
    innerBusi: getNewInnerBusiModelWithCost(values.innerBusi, cost),
  };
}

/** Some may set no prices of new items, others none of saved ones. */
export const canEditItemPrice = (item: {id?: number}) =>
  OperationService.isAdmin || !OperationService.hasOperation(item.id ? 'NO_BC_EDIT' : 'NO_BP_EDIT');
