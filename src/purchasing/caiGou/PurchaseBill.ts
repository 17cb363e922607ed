import type {Bill} from '@/documents/Bill';

/** A purchase (采购单) or a purchase return (退货单) as the server sends it. */
export type PurchaseBill = Bill & {
  billType?: 'BUY' | 'BACK';
  providerId?: number;
  provider?: string;
  /** With its time. */
  purchaseDate?: string;
  description?: string;
  cost?: number;
  debtCost?: number;
  /** The company's account that pays it. */
  bankAccountId?: number;
  bankName?: string;
  accountName?: string;
};
