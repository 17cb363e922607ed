/** A material of a stock-in, a stock-out, a transfer or a purchase, as the server sends it. */
export type StockBillItem = {
  id: number;
  productId: number;
  productCode?: string;
  productName?: string;
  unit?: string;
  amount?: number;
  unitPrice?: number;
  cost?: number;
  remark?: string;
  /** Of stock-outs: the line of the requisition that this one fulfils. */
  gsItemId?: number;
};
