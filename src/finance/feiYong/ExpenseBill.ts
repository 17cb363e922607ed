import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** An expense (费用单) as the server sends it: what the company has spent for itself. */
export type ExpenseBill = Bill & {
  /** In milliseconds. */
  feeDate?: number;
  /** Who got the money. */
  receiverName?: string;
  /** The company's account that the money leaves. */
  accountId?: number;
  bankName?: string;
  accountName?: string;
  departmentId?: number;
  departmentName?: string;
  description?: string;
  cost?: number;
  items?: ExpenseBillItem[];
  accessories?: AccessoryModel[];
};

export type ExpenseBillItem = {
  feeTypeId?: number;
  feeTypeName?: string;
  cost?: number;
  /** The sales order for which the money was spent. */
  businessBillId?: number;
  businessBillCode?: string;
  remark?: string;
};
