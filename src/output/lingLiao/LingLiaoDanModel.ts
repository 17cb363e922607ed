import type {Bill} from '@/documents/Bill';

/** A material requisition (领料单) as the server sends it: what the warehouse is asked to issue. */
export type LingLiaoDanModel = Bill & {
  /** "YYYY-MM-DD" */
  getStuffDate: string;
  storehouseId?: number;
  storehouseName?: string;
  /** The sales order that the materials are for, and its customer. */
  businessBillId?: number;
  businessBillCode?: string;
  estName?: string;
  /** What has been issued: "A" everything, "Y" a part, "N" nothing. */
  outed?: 'A' | 'Y' | 'N';
  items?: LingLiaoDanItemModel[];
};

export type LingLiaoDanItemModel = {
  id: number;
  productId: number;
  materialCode?: string;
  materialName?: string;
  unit?: string;
  amount?: number;
  /** Issued so far. Only the server changes it. */
  amountOut?: number;
  mark?: string;
};
