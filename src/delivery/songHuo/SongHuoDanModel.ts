import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill, YesNo} from '@/documents/Bill';
import type {DeliverAreaRow} from '@/forms/pickers/values/orderPickers';

/**
 * A delivery order (送货单) as the server sends it: which items of one sales order go to the customer this time, and how
 * far that has got. Rows of lists have no items and photos.
 */
export type SongHuoDanModel = Bill & {
  businessBillId?: number;
  businessBillCode?: string;
  businessBillExamined?: YesNo;
  contractCode?: string;
  /** What the customer still owes for the sales order. */
  debtCost?: number;
  closed?: YesNo;

  customerId?: number;
  customerName?: string;
  linkman?: string;
  phone?: string;
  address?: string;
  lat?: number | string;
  lng?: number | string;
  areaId?: number;
  areaName?: string;

  /** "YYYY-MM-DD" */
  deliverDate?: string;
  /** The time of day: "A" morning, "B" noon, "C" afternoon, "D" evening. */
  deliverDateExt?: string;
  deliverAreaId?: number;
  deliverAreaName?: string;
  /** How the delivery area is served. */
  deliType?: DeliverAreaRow['deliType'];
  /** How the goods reach the customer. */
  ladiType?: string;
  /** A name that the server gives to some deliveries. */
  modeName?: string;
  sendId?: number;
  sendName?: string;
  /** The logistics company, and its number for the parcel. */
  deliComp?: string;
  deliCode?: string;

  pick?: YesNo;
  signed?: YesNo;
  signTime?: string;
  signMark?: string;
  /** The path of the customer's handwritten signature. */
  signHand?: string;
  /** "DOING" while the delivery is under way. */
  deliveryStatus?: string;

  description?: string;
  /** Servers also send null for no items or photos. */
  items?: SongHuoDanItemModel[] | null;
  currentDeliveryProjectTotalQuantity?: number;
  pickImages?: AccessoryModel[] | null;
  signImages?: AccessoryModel[] | null;
  logiImages?: AccessoryModel[] | null;
  accessories?: AccessoryModel[] | null;
};

/** How much of one item of the sales order goes along. */
export type SongHuoDanItemModel = {
  businessBillItemId: number;
  projectName?: string;
  finishedContent?: string;
  productName?: string;
  specification?: string;
  makeRequire?: string;
  orderQuantity?: number;
  currentDeliveryQuantity?: number;
  imageSmall?: string;
  imageBig?: string;
};
