import type {Bill, YesNo} from '@/documents/Bill';

/** A stock count (盘点单) as the server sends it: materials of one storehouse that are to be counted. */
export type StockCountBill = Bill & {
  /** "YYYY-MM-DD" */
  checkDate: string;
  stoId?: number;
  stoName?: string;
  completed?: YesNo;
  completeName?: string;
  completeTime?: string;
  items?: StockCountItem[];
};

export type StockCountItem = {
  productId: number;
  productTypeId?: number;
  /** The name of the material's category. */
  materialType?: string;
  productCode?: string;
  productName?: string;
  unit?: string;
  /** What was found. */
  amount?: number;
  unitPrice?: number;
  remark?: string;
};
