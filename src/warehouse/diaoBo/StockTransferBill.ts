import type {Bill} from '@/documents/Bill';
import type {StockBillItem} from '../lines/StockBillItem';

/** A stock transfer (调拨单) as the server sends it: materials that move from one storehouse to another. */
export type StockTransferBill = Bill & {
  /** "YYYY-MM-DD" */
  alloDate: string;
  fromStoId?: number;
  fromStoName?: string;
  toStoId?: number;
  toStoName?: string;
  description?: string;
  cost?: number;
  items?: StockBillItem[];
};
