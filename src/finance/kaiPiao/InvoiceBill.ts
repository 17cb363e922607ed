import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** "BUSI": for some sales orders. "OTHE": for an amount that is typed. */
export type InvoiceBillType = 'BUSI' | 'OTHE';

/** An invoice (开票单) as the server sends it: what a customer has been billed for. */
export type InvoiceBill = Bill & {
  billType?: InvoiceBillType;
  customerId?: number;
  customerName?: string;
  /** "YYYY-MM-DD" */
  invoDate?: string;
  /** The kind of invoice. */
  ntId?: number;
  invoName?: string;
  /** Printed on the invoice itself. */
  invoCode?: string;
  invoNo?: string;
  cost?: number;
  /** What the customer has paid for it. */
  notesCost?: number;
  /** Whom it is made out to. */
  compName?: string;
  compCode?: string;
  compAddr?: string;
  bankCode?: string;
  bankName?: string;
  departmentId?: number;
  departmentName?: string;
  description?: string;
  accessories?: AccessoryModel[];
  /** Here the date comes in milliseconds. */
  items?: (Partial<Omit<InvoiceItem, 'orderDate'>> & {orderDate?: number})[];
};

/** A sales order that is invoiced, the whole of it or in part. */
export type InvoiceItem = {
  businessBillId: number;
  businessBillCode: string;
  content: string;
  orderDate: string;
  linkman: string;
  totalCost: number;
  /** What was left to invoice before. */
  remainCost: number;
  /** What is invoiced now. */
  thisCost: number;
};
