import type {Bill} from '@/documents/Bill';
import type {StockBillItem} from '../lines/StockBillItem';

/** A stock-in document (入库单) as the server sends it: materials that enter one storehouse. */
export type StockInBill = Bill & {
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
  /** The total, as lists give it; a single document has `materialCostSum`, which is then the newer one. */
  cost?: number;
  materialCostSum?: number;
  items?: StockBillItem[];
};
