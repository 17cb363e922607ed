import type {YesNo} from '@/documents/Bill';
import type {WorkCenter} from '../getWorkCentersOfOrder';
import type {InnerBusinessValue} from '../innerBusi/InnerBusinessValue';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';

/** What the examiner of an order works on, until it is sent. */
export type ExamineOrderData = {
  billId: number;
  /** Whether other tally sets of the company make the items. */
  innerBusi?: YesNo;
  /** Sent back as it came: the server refuses when the order has changed meanwhile. */
  timestamp?: number;
  workCenters: WorkCenter[];
  items: ExamineItem[];
};

/** An item at one work centre: the server lists it once for each centre that works on it. */
export type ExamineItem<Times = number> = Partial<BusinessOrderItem> & {
  plan?: YesNo;
  innerBusi?: InnerBusinessValue;
  wpList?: WorkProcessEntry<Times>[];
};

/** One process that an item may go through. */
export type WorkProcessEntry<Times = number> = {
  id: number;
  processName: string;
  /** Of one piece. Not 0, `percent` takes its place: the process then gets that share (0.05) of the item's amount. */
  price?: number;
  percent?: number;
  opType?: string;
  /** How many times it counts. A form holds it as text. */
  times?: Times;
  enabled?: YesNo;
  /** Done unless somebody says otherwise. */
  routine?: YesNo;
  /** Days from today until it is usually done. */
  compAdd?: number;
  /** "YYYY-MM-DD HH:mm". */
  plannedCompDate?: string;
};
