import {NumberUtils} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import type {WorkProcessEntry} from './ExamineOrderData';

/** What a process is paid by: a share of the item's amount, or a price. */
export function processShareText<Times>({percent, price}: WorkProcessEntry<Times>) {
  return `x${percent ? NumberUtils.toPercentageString(percent, 2) : toText(price ?? 0)}`;
}
