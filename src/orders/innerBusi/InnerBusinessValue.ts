import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import type {YesNo} from '@/documents/Bill';

/** Which tally set of the company makes an item for the one that bills it, and what it gets for that. */
export type InnerBusinessValue = {
  /** Whether the billing tally set does such business at all; without "Y" the rest means nothing. */
  innerBusi?: YesNo;
  /** The billing tally set. */
  tallySetId?: number;
  innerTsId?: number;
  innerTsName?: string;
  innerCost?: string;
  /** As a percentage of the item's amount. */
  innerRate?: string;
};

/** After a change of the item's amount: the share stays, and what it comes to follows. */
export function getNewInnerBusiModelWithCost(value: InnerBusinessValue | undefined, cost?: string) {
  if (value?.innerBusi !== 'Y') return value;
  const innerCost = (StringUtils.toFloat(cost) * StringUtils.toFloat(value.innerRate)) / 100;
  return {...value, innerCost: innerCost ? NumberUtils.toString(innerCost, 2) : undefined};
}
