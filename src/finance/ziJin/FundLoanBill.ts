import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** "OUT": the company lends money. "IN": it borrows some. */
export type LoanBillType = 'OUT' | 'IN';

/** A loan (资金借出单, 资金借入单) as the server sends it. */
export type FundLoanBill = Bill & {
  billType?: LoanBillType;
  /** "YYYY-MM-DD" */
  loanDate?: string;
  /** The other side, also where the company borrows. */
  borrower?: string;
  /** When it is to be paid back. */
  backDate?: string;
  /** The company's account. */
  accountId?: number;
  bankName?: string;
  accountName?: string;
  cost?: number;
  /** The summary. Lists tell it as `remark`. */
  description?: string;
  /** The path of a file that the app doesn't change. */
  attachFile?: string;
  accessories?: AccessoryModel[];
  departmentId?: number;
  departmentName?: string;
};
