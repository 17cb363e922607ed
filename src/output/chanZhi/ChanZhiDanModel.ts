import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';

/** An output record (产值单) as the server sends it: what the work of some people is worth. */
export type ChanZhiDanModel = Bill & {
  /** "YYYY-MM-DD" */
  outDate: string;
  departmentId?: number;
  departmentName?: string;
  /** The sales order that the work was for, or one item of it; 0 without. */
  businessBillId?: number;
  businessBillCode?: string;
  businessBillItemId?: number;
  estId?: number;
  customerName?: string;
  cost?: number;
  items?: ChanZhiDanItemModel[];
  accessories?: AccessoryModel[];
  description?: string;
  /** In lists: the names of all whose work it is. */
  outputStaffer?: string;
};

/** What one person has done. */
export type ChanZhiDanItemModel = {
  stafferId?: number;
  stafferName?: string;
  /** One of the server's own words: see `getOutputTypeValues`. */
  ovType?: string;
  /** What the company pays such work by; 0 without. */
  ovStandardId?: number;
  ovStandard?: string;
  description?: string;
  unit?: string;
  amount?: number;
  unitPrice?: number;
  cost?: number;
};
