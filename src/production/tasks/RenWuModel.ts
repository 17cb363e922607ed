import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {YesNo} from '@/documents/Bill';

/** A production task (任务): one process of one item of a sales order, at one work centre, and whoever does it. */
export type RenWuModel = {
  id: number;
  billId?: number;
  billCode?: string;
  /** "R" rework, "T" sample. */
  billType?: string;
  customerName?: string;
  wcId?: number;
  wcName?: string;
  procId?: number;
  processName?: string;
  /** "YYYY-MM-DD" */
  deliverDate?: string;
  /** How the goods reach the customer. */
  ladiName?: string;
  /** When the maker received it, short and whole. */
  distTime?: string;
  distTimeLong?: string;
  compTimeLong?: string;
  /** The hours between the two, in words. */
  takeTime?: string;
  /** Nobody has it yet where this is missing or 0. */
  makerId?: number;
  makerName?: string;
  /** Per cent. */
  progress?: number;
  /** How the output is split among those who help. */
  helpStr?: string;
  content?: string;
  cost?: number;
  stop?: YesNo;
  urge?: YesNo;
  /** "N": it can be completed without a photo. */
  compImg?: YesNo;
  /** "Y": it takes several photos. */
  multImg?: YesNo;
  /** Who has paused or ended it, when and why. */
  operName?: string;
  stopTime?: string;
  mark?: string;

  /** Only single tasks have the rest. Servers also send null for none. */
  prevProcItems?: RenWuProcessStep[] | null;
  completedProcItems?: RenWuProcessStep[] | null;
  projectDetails?: RenWuProjectItem[] | null;
  accessories?: AccessoryModel[] | null;
  /** "N" forbids to download the attachments. */
  download?: YesNo;
};

/** What has been done to an item before. */
export type RenWuProcessStep = {
  procName?: string;
  makerName?: string;
  distTimeLong?: string;
  compTimeLong?: string;
  imageBig?: string;
  imageSmall?: string;
  imageBigB?: string;
  imageSmallB?: string;
  imageBigC?: string;
  imageSmallC?: string;
};

/** What is made. */
export type RenWuProjectItem = {
  projectName?: string;
  imageSmall?: string;
  imageBig?: string;
  cost?: number;
  finishedContent?: string;
  productName?: string;
  specification?: string;
  amount?: number;
  squareNum?: number;
  unit?: string;
  makeRequire?: string;
};
