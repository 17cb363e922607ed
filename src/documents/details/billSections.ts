import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {cardSection} from './cardSection';
import {GenericDetailItemUtils} from './GenericDetailItemUtils';

const {BaseInfo, TitleDesc} = GenericDetailItemUtils;
const {createExaminedBadge, nameWithDate} = DocumentContentUtils;

type Text = string | null;

/** The card at the top of most bills: the number, whom it is about, and its state. */
export const headSection = (
  {billCode, examined}: {billCode?: string; examined?: Text},
  title?: string,
  moreBadges: Badge[] = [],
) => cardSection([BaseInfo(billCode, title, [], [createExaminedBadge(examined), ...moreBadges])]);

/** Who has done what to a bill, and when. Kinds have some of it, and a few call a thing by another name. */
type BillHistory = {
  createrName?: Text;
  createTime?: Text;
  createrTime?: Text;
  examinerName?: Text;
  examineTime?: Text;
  updateTime?: Text;
  modifierName?: Text;
  modifyTime?: Text;
  checkName?: Text;
  checkTime?: Text;
  completeName?: Text;
  completeTime?: Text;
  closerName?: Text;
  closeTime?: Text;
  tallySetName?: Text;
};

const history = {
  created: (bill) => nameWithDate(bill.createrName, bill.createTime || bill.createrTime),
  examined: (bill) => nameWithDate(bill.examinerName, bill.examineTime),
  updated: (bill) => bill.updateTime,
  modified: (bill) => nameWithDate(bill.modifierName, bill.modifyTime),
  checked: (bill) => nameWithDate(bill.checkName, bill.checkTime),
  completed: (bill) => nameWithDate(bill.completeName, bill.completeTime),
  closed: (bill) => nameWithDate(bill.closerName, bill.closeTime),
  tallySet: (bill) => bill.tallySetName,
} satisfies Record<string, (bill: BillHistory) => Text | undefined>;

/** The card at the end of most bills. The titles say which rows there are, and in which order. */
export const historySection = (bill: BillHistory, titles: Partial<Record<keyof typeof history, string>>) =>
  cardSection(
    (Object.keys(titles) as (keyof typeof history)[]).map((event) =>
      TitleDesc(titles[event] ?? '', history[event](bill)),
    ),
  );
