import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** A transfer or withdrawal (转账取款单) as the server sends it: money moved between two accounts of the company. */
export type CashTransferBill = Bill & {
  /** "YYYY-MM-DD" */
  transferDate?: string;
  fromAccountId?: number;
  fromBankName?: string;
  fromAccountName?: string;
  toAccountId?: number;
  toBankName?: string;
  toAccountName?: string;
  cost?: number;
  /** The summary. Lists tell it as `remark`. */
  description?: string;
  /** The path of a file that the app doesn't change. */
  attachFile?: string;
  accessories?: AccessoryModel[];
  departmentId?: number;
  departmentName?: string;
};
