import type {StockBillItem} from '../lines/StockBillItem';

/** A stock-in document (入库单) as the server sends it: materials that enter one storehouse. */
export type StockInBill = {
  id: number;
  billCode: string;
  /** "YYYY-MM-DD" */
  inDate: string;
  inTypeId?: number;
  inTypeName?: string;
  storehouseId?: number;
  storehouseName?: string;
  /** Who delivered the materials, mostly a supplier. */
  offererType?: string;
  offererId?: number;
  offererName?: string;
  managerId?: number;
  managerName?: string;
  remark?: string;
  tallySetId?: number;
  tallySetName?: string;
  /** The total, as lists give it; a single document has `materialCostSum`. */
  cost?: number;
  materialCostSum?: number;
  examined: 'Y' | 'N';
  /** "N": it can be neither examined nor unexamined any more. */
  enabled?: 'Y' | 'N';
  items?: StockBillItem[];
  createrName?: string;
  createTime?: string;
  updateTime?: string;
  examinerName?: string;
  examineTime?: string;
  timestamp?: number;
};
