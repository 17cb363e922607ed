import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill, Progress, YesNo} from '@/documents/Bill';
import type {LengthType, PriceType} from '@/forms/pickers/values/itemPickers';

/**
 * A sales order (业务单) as the server sends it: what a customer has ordered, and how far it has been made, delivered,
 * installed and paid. Rows of lists have no items, attachments and timestamp.
 */
export type BusinessOrder = Bill & {
  contractCode?: string;
  /** "N" normal, "R" rework, "T" sample. */
  billType?: string;
  /** A name that the server gives to some orders. */
  modeName?: string;
  /** "YYYY-MM-DD", as the other dates. */
  orderDate?: string;
  deliverDate?: string;
  checkDate?: string;
  description?: string;

  customerId?: number;
  customerName?: string;
  linkman?: string;
  phone?: string;
  address?: string;
  lat?: number | string;
  lng?: number | string;
  areaId?: number;
  areaName?: string;

  /** How the goods reach the customer. */
  ladiType?: string;
  ladingRequire?: string;
  setupRequire?: string;
  deliverAreaId?: number;
  deliverAreaName?: string;
  /** Who is to deliver them. */
  sendId?: number;
  sendName?: string;

  cost?: number;
  taxCost?: number;
  favCost?: number;
  collectedCost?: number;
  /** What has been invoiced. */
  invoCost?: number;
  /** Means something once the order is examined. */
  debtCost?: number;
  /** Paid in advance. */
  imprest?: number;
  ntId?: number;
  ntName?: string;
  taxRate?: number;
  payModeId?: number;
  payModeName?: string;
  payModeDays?: number;
  payModeType?: string;
  accountId?: number;
  bankName?: string;
  accountName?: string;

  sourceName?: string;
  departmentId?: number;
  departmentName?: string;
  /** Several people with their shares, as `getSetupPersons` reads them. */
  followerIdStr?: string;
  followerNameStr?: string;
  designerIdStr?: string;
  designerNameStr?: string;
  /** "SELF" or "CLIENT". */
  designType?: string;
  wcId?: number;
  wcName?: string;

  completed?: YesNo;
  delivered?: Progress;
  setuped?: Progress;
  collected?: YesNo;
  invoed?: Progress;
  closed?: YesNo;
  urge?: YesNo;
  stop?: YesNo;

  /** Whether other tally sets of the company make the items. */
  innerBusi?: YesNo;

  items?: BusinessOrderItem[];
  accessories?: AccessoryModel[];

  modifierName?: string;
  modifyTime?: string;
  completeTime?: string;
  closerName?: string;
  closeTime?: string;
};

/** One product of an order. */
export type BusinessOrderItem = {
  id: number;
  makeTypeId?: number;
  makeTypeName?: string;
  productId?: number;
  productName?: string;
  finishedContent?: string;
  specification?: string;
  width?: number;
  height?: number;
  lengthType?: LengthType;
  priceType?: PriceType;
  /** The quantity in the measure that the price counts, and its unit. */
  squareNum?: number;
  unit?: string;
  amount?: number;
  unitPrice?: number;
  cost?: number;
  makeRequire?: string;
  wcId?: number;
  wcName?: string;
  imageBig?: string;
  imageSmall?: string;
  isCooper?: YesNo;
  isDesi?: YesNo;
  isSetup?: YesNo;
  isDeli?: YesNo;
  /** The tally set that makes the item, and what it gets for it. */
  innerTsId?: number;
  innerTsName?: string;
  innerRate?: number;
  innerCost?: number;
  deliAmount?: number;
  setuAmount?: number | null;
};

/** An order as other documents name it. The key is that of a list, which shows the order as chosen by it. */
export type BusinessOrderRef = {id: number; billCode: string; wcId?: number; documentKey: string};
