import type {Bill} from '@/documents/Bill';

/** What is adjusted, and whether it becomes more or less. */
export type AdjustType =
  | 'COLLECT_ADD'
  | 'COLLECT_ABATE'
  | 'PAY_ADD'
  | 'PAY_ABATE'
  | 'PUR_BACK_ADD'
  | 'PUR_BACK_ABATE'
  | 'COO_ADD'
  | 'COO_ABATE';

/** An adjustment (调账单) as the server sends it: more or less is owed on some bills of one party. */
export type AdjustmentBill = Bill & {
  /** A customer, a supplier or an outsourcing supplier. */
  customerId?: number;
  customerName?: string;
  /** "YYYY-MM-DD" */
  adjustDate?: string;
  adjustType?: string;
  /** What kind of bills these are, such as "BUSINESS_BILL". */
  relType?: string;
  cost?: number;
  departmentId?: number;
  departmentName?: string;
  description?: string;
  items?: StoredAdjustmentItem[];
};

/** Stored lines call their bill otherwise than those that are saved. */
export type StoredAdjustmentItem = Partial<Omit<AdjustmentItem, 'businessBillId' | 'businessBillCode'>> & {
  billId?: number;
  billCode?: string;
};

/** A bill whose amount is adjusted, as the server saves it. */
export type AdjustmentItem = {
  businessBillId: number;
  businessBillCode: string;
  orderDate: string;
  content: string;
  totalCost: number;
  /** What is owed on it. */
  remainCost: number;
  /** By how much it is adjusted. */
  thisCost: number;
};
