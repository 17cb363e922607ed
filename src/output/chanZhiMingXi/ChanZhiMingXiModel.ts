import type {ChanZhiMingXiEventType} from './outputKinds';

/** What somebody has earned by one piece of work (产值明细). The trades and the ways to earn fill other fields. */
export type ChanZhiMingXiModel = {
  id: number;
  outputValue?: number;

  /** Work that was credited by hand comes from an output record. */
  billCode?: string;
  ovType?: string;
  outDate?: string;
  stafferName?: string;
  customerName?: string;
  businessBillCode?: string;
  ovStandard?: string;
  mark?: string;

  /** Production: the step of a task. */
  makeTypeName?: string;
  makerName?: string;
  /** Times at which the work was taken and done. */
  distTime?: string;
  makeDate?: string;
  content?: string;
  proName?: string;
  specification?: string;
  makeRequire?: string;
  processName?: string;
  wcName?: string;
  imageSmall?: string;
  imageBig?: string;
  /** What the value is made of. Work for another of the company's tally sets has a cost of its own. */
  cost?: number;
  innerTsId?: number;
  innerCost?: number;
  times?: number;
  makePercent?: number;
  procPerc?: number;
  percent?: number;
  amount?: number;
  price?: number;

  /** Installation and sales: the order. */
  estName?: string;
  description?: string;
  setupStafferName?: string;
  completedDate?: string;
  setupOutputValue?: number;
  orderDate?: string;
  /** When its books were locked. */
  closeDate?: string;
  businessManagerName?: string;

  /** The kind that was asked for, where one list has several. */
  eventType?: ChanZhiMingXiEventType;
};
