import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** A receipt (收款单) as the server sends it: money that a customer has paid for some sales orders. */
export type ReceiptBill = Bill & {
  /** The customer. */
  estId?: number;
  estName?: string;
  /** "YYYY-MM-DD" */
  receiveDate?: string;
  /** The company's account that the money comes into. */
  accountId?: number;
  bankName?: string;
  accountName?: string;
  departmentId?: number;
  departmentName?: string;
  description?: string;
  cost?: number;
  items?: ReceiptItem[];
  accessories?: AccessoryModel[];
};

/** A sales order that is paid, the whole of it or in part. */
export type ReceiptItem = {
  businessBillId: number;
  businessBillCode: string;
  linkman: string;
  content: string;
  orderDate: string;
  totalCost: number;
  /** What is received now. */
  thisCost: number;
  /** The discount. */
  favCost: number;
  /** What was collected before. */
  collCost: number;
  /** What is still owed on the order, with all adjustments. It is never sent. */
  remainCost?: number;
  managerName: string;
};
