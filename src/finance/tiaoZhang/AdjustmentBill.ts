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
