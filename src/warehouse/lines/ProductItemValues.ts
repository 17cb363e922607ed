/** One material of a stock document, a purchase or a requisition while it is edited. */
export type ProductItemValues = {
  /** Of the stored line; a new one has none. */
  id?: number;
  /** Within one document, each material has a single line. */
  productId?: number;
  /** The line of a requisition that a stock-out line fulfils. */
  extId?: number;
  productCode?: string;
  productName?: string;
  unit?: string;
  /** Numbers as they are typed. */
  amount?: string;
  unitPrice?: string;
  mark?: string;
};

export type ProductItemsValue = {
  items: ProductItemValues[];
  /** The storehouse of the document, whose stock is offered first. */
  initialStorehouseId?: number;
};

/** What the lines of one kind of document have. */
export type ProductItemOptions = {
  showUnitPrice?: boolean;
  /** A new line starts with the price that was last paid. */
  useHistoryUnitPrice?: boolean;
};
