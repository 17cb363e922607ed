import type {Bill} from '@/documents/Bill';

/** Other income (其他收入单) as the server sends it: money that no sales order has brought in. */
export type OtherIncomeBill = Omit<Bill, 'remark'> & {
  /** "YYYY-MM-DD" */
  incomeDate?: string;
  payerName?: string;
  incomeTypeId?: number;
  typeName?: string;
  /** The company's account that the money comes into. */
  bankAccountId?: number;
  bankName?: string;
  accountName?: string;
  cost?: number;
  description?: string;
  /** The path of the only picture that there can be. */
  attachFile?: string;
  departmentId?: number;
  departmentName?: string;
};
