import {StringUtils} from '../util/StringUtils';
import {type StatusKey, statusText} from './statusText';

/** A tile above a list, such as "Documents 12". */
export type SummaryItem = {label: string; value: string; type: 'count' | 'amount' | 'debt'};

type Field = 'count' | 'billCount' | 'debtCount' | 'costSum' | 'debtCostSum';

const tiles: [Field, StatusKey, SummaryItem['type']][] = [
  ['count', 'summary.document_count', 'count'],
  ['billCount', 'summary.document_count', 'count'],
  ['debtCount', 'summary.debt_document_count', 'debt'],
  ['costSum', 'summary.amount', 'count'],
  ['debtCostSum', 'summary.debt_amount', 'debt'],
];

/** The tiles of what the server sums up for a list. Each kind of document fills other fields. */
export function summaryToItems(summary: Partial<Record<Field, unknown>>): SummaryItem[] {
  return tiles.flatMap(([field, label, type]) => {
    const sum = summary[field];
    if (typeof sum !== 'number') return [];
    const value = field.endsWith('Sum') ? StringUtils.amountToString(sum) : `${sum}`;
    return {label: statusText(label), value: value ?? '', type};
  });
}
