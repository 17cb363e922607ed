import type {Bill, YesNo} from '@/documents/Bill';
import type {StockBillItem} from '@/warehouse/lines/StockBillItem';

/** A purchase (采购单) from a supplier, or a purchase return (退货单): what goes back to them. */
export type PurchaseBillType = 'BUY' | 'BACK';

/** Either of them, as the server sends it. Rows of lists have no items and no timestamp. */
export type PurchaseBill = Bill & {
  billType?: PurchaseBillType;
  providerId?: number;
  provider?: string;
  /** With its time. */
  purchaseDate?: string;
  stoId?: number;
  stoName?: string;
  contractCode?: string;
  description?: string;
  /** Where the photo of its voucher lies on the server. */
  attachFile?: string;

  cost?: number;
  /** What the items cost together. */
  costSum?: number;
  /** Paid in advance. */
  imprest?: number;
  adjustCost?: number;
  paiedCost?: number;
  /** Means something once the bill is examined. */
  debtCost?: number;
  /** The company's account that pays it. */
  bankAccountId?: number;
  bankName?: string;
  accountName?: string;

  /** Whether the materials have come into the storehouse, or left it. */
  stocked?: YesNo;
  items?: StockBillItem[];
};

/** What tells the types apart elsewhere: anything that is no purchase counts as a return. */
export const moduleOf = (billType?: PurchaseBillType) => (billType === 'BUY' ? 'CGDGL' : 'THGL');
export const wordingOf = (billType?: PurchaseBillType) => (billType === 'BUY' ? 'buy' : 'return');
