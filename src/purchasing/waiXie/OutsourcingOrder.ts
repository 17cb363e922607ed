import type {Bill} from '@/documents/Bill';

/** An outsourcing order (外协单) as the server sends it: what others make for the company. */
export type OutsourcingOrder = Omit<Bill, 'billCode'> & {
  cooperBillCode: string;
  cooperatorId?: number;
  cooperator?: string;
  /** With its time. */
  cooperDate?: string;
  description?: string;
  cost?: number;
  debtCost?: number;
  /** The company's account that pays it. */
  bankAccountId?: number;
  bankName?: string;
  accountName?: string;
};
