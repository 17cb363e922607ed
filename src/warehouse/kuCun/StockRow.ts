/** What there is of one material, in one storehouse or in all of them together. */
export type StockRow = {
  /** "12-345": the material's own id is the second part. */
  id: string;
  materialCode?: string;
  /** With its specification. */
  materialName?: string;
  materialCategory?: string;
  amount?: number;
  unit?: string;
  /** The same quantity in another unit: rolls beside metres. */
  subAmount?: number;
  subUnit?: string;
  /** So many of the other unit are one of the main unit. */
  unitConv?: number;
  unitPrice?: number;
  cost?: number;
  stoId?: number;
  stoName?: string;
  attachFile?: string;
  /** The least and the most that there should be; 0 for no limit. */
  minLimit?: number;
  maxLimit?: number;
};

/** Which materials a query means. */
export type StockType = 'LOWER_MIN' | 'UPPER_MAX' | 'UPPER_ZERO' | 'ALL';
