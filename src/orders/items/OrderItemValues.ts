import type {TLImageData} from '@/core/files/TLImageData';
import type {YesNo} from '@/documents/Bill';
import type {PricedItem} from './itemPricing';

/** One item of an order or a quotation while it is edited. */
export type OrderItemValues = PricedItem & {
  /** Of the stored item; a new one has none. */
  id?: number;
  /** Make type and material. */
  heading?: string;
  /** "Area(m²)" */
  priceTypeInfo?: string;
  /** The user has set the price: they go on seeing it, also where they may see no amounts. */
  isPriceKnown?: boolean;
  /** What is to be done for it besides making it, joined by ",": "isDesi,isDeli", and its names. */
  processValues?: string;
  processLabels?: string;
  wcId?: number;
  wcName?: string;
  /** One picture at most. */
  images?: TLImageData[];
};

/** The items, and what new ones need to know of their document. */
export type OrderItemsValue = {
  items?: OrderItemValues[];
  /** The billing tally set, and whether others of the company make items for it. */
  tallySetId?: number;
  innerBusi?: YesNo;
  /** The customer, whose prices and earlier items are offered. */
  estId?: number;
  estName?: string;
};
