import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill, YesNo} from '@/documents/Bill';
import type {OutsourcingOrderItem} from '../waiXieItems/OutsourcingItem';

/**
 * An outsourcing order (外协单) as the server sends it: what others make for the company. Rows of lists have no items,
 * attachments and timestamp.
 */
export type OutsourcingOrder = Omit<Bill, 'billCode'> & {
  cooperBillCode: string;
  cooperatorId?: number;
  cooperator?: string;
  linkman?: string;
  phone?: string;
  address?: string;
  /** With its time, as `gatherDate`, by which the goods are to come back. */
  cooperDate?: string;
  gatherDate?: string;
  description?: string;
  setupRequire?: string;
  gatherRequire?: string;

  cost?: number;
  favCost?: number;
  /** Paid in advance. */
  imprest?: number;
  /** Means something once the order is examined. */
  debtCost?: number;
  /** What the items cost together. */
  projectDetailCostSum?: number;
  /** The company's account that pays it. */
  bankAccountId?: number;
  bankName?: string;
  accountName?: string;
  payModeId?: number;
  payModeName?: string;

  departmentId?: number;
  departmentName?: string;

  /** Whether the goods have come back, have been accepted, and are paid. */
  gathered?: YesNo | 'P';
  checked?: YesNo;
  paied?: YesNo;

  items?: OutsourcingOrderItem[];
  accessories?: AccessoryModel[];

  modifierName?: string;
  modifyTime?: string;
  checkName?: string;
  checkTime?: string;
};
