import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** Whom a payment is for: an outsourcing supplier, or a supplier. */
export type PayType = 'COOPER' | 'PURCHASE';

/** A payment (付款单) as the server sends it: money that a supplier gets for some bills. */
export type PaymentBill = Bill & {
  payType?: PayType;
  /** "YYYY-MM-DD" */
  payDate?: string;
  receiverId?: number;
  /** The name of the receiver. */
  estName?: string;
  /** The receiver's own account, as somebody has typed it. */
  estaBa?: string;
  /** The company's account that the money leaves. */
  accountId?: number;
  bankName?: string;
  accountName?: string;
  departmentId?: number;
  departmentName?: string;
  description?: string;
  cost?: number;
  items?: PaymentItem[];
  accessories?: AccessoryModel[];
};

/** A bill that is paid, the whole of it or in part: a purchase, a purchase return or an outsourcing order. */
export type PaymentItem = {
  purchaseBillId: number;
  purchaseBillCode: string;
  content: string;
  /** "YYYY-MM-DD" */
  purchaseDate: string;
  totalCost: number;
  /** What was owed on it before this payment. */
  remainCost: number;
  /** What this payment pays of it; less than 0 for what went back to the supplier. */
  thisCost: number;
  tallySetId: number;
  estaId: number;
};
