import type {TLImageData} from '@/core/files/TLImageData';
import type {LengthType, PriceType} from '@/forms/pickers/values/itemPickers';
import type {PricedItem} from '@/orders/items/itemPricing';
import type {BusinessOrderItemRef} from '@/orders/select/YeWuItemsList';

/** What a supplier makes for the company, as the server sends it: one item of an outsourcing order. */
export type OutsourcingOrderItem = {
  id: number;
  makeTypeId?: number;
  makeTypeName?: string;
  /** 0 for a material typed by hand. */
  productId?: number;
  productName?: string;
  width?: number;
  height?: number;
  lengthType?: LengthType;
  specification?: string;
  priceType?: PriceType;
  finishedContent?: string;
  makeRequire?: string;
  /** What the price counts, and how much of it there is. */
  unit?: string;
  squareNum?: number;
  amount?: number;
  unitPrice?: number;
  cost?: number;
  imageBig?: string;
  imageSmall?: string;
  /** The item of a sales order for which it is made. */
  businessBillCode?: string;
  businessBillItemId?: number;
  /** How many have come back. */
  gatheredAmount?: number;
};

/** The same while it is edited. Quantity and price are texts, as typed. */
export type OutsourcingItemValues = Omit<PricedItem, 'innerBusi'> & {
  /** Of the stored item; a new one has none. */
  id?: number;
  /** Make type and material. */
  heading?: string;
  /** "Area/m²" */
  priceTypeInfo?: string;
  businessBillItem?: Omit<BusinessOrderItemRef, 'billId'>;
  wcId?: number;
  wcName?: string;
  /** One picture at most. */
  images?: TLImageData[];
};

/** The items of an order, and the supplier whose prices and earlier items are offered. */
export type OutsourcingItemsValue = {items?: OutsourcingItemValues[]; estId?: number};
