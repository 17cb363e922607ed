import type {Bill} from '@/documents/Bill';
import type {StockBillItem} from '../lines/StockBillItem';

/** A stock-out document (出库单) as the server sends it: materials that leave one storehouse. */
export type StockOutBill = Bill & {
  /** "YYYY-MM-DD" */
  outDate: string;
  outTypeId?: number;
  outTypeName?: string;
  storehouseId?: number;
  stoName?: string;
  /** Who receives the materials: a work centre, a customer, another storehouse. */
  requirerType?: string;
  requirerId?: number;
  requirerName?: string;
  /** The sales order that they are for, and its customer. */
  businessBillId?: number;
  businessBillCode?: string;
  estName?: string;
  departmentId?: number;
  departmentName?: string;
  cost?: number;
  /** The requisition that it fulfils. */
  gsId?: number;
  gsCode?: string;
  items?: StockBillItem[];
};
