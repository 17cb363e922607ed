import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** An outsourced receipt (外协收货单) as the server sends it: what has come back of one outsourcing order. */
export type OutsourcedReceipt = Omit<Bill, 'billCode'> & {
  gatherBillCode: string;
  cooperBillId?: number;
  cooperBillCode?: string;
  cooperator?: string;
  linkman?: string;
  phone?: string;
  address?: string;
  /** "YYYY-MM-DD" */
  gatherDate?: string;
  description?: string;
  items?: OutsourcedReceiptItem[];
  /** How many pieces have come back altogether. */
  currentGatherProjectTotalQuantity?: number;
  accessories?: AccessoryModel[];
};

export type OutsourcedReceiptItem = {
  /** The item of the outsourcing order. */
  cooperBillItemId: number;
  makeTypeName?: string;
  content?: string;
  productName?: string;
  specification?: string;
  makeRequire?: string;
  cooperQuantity?: number;
  currentGatherQuantity?: number;
};
