import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {statusText} from './statusText';

/** A tile above a list, such as "Documents 12". */
export type SummaryItem = {label: string; value: string; type: 'count' | 'amount' | 'debt'};

/** Which of the server's sums a tile shows, and how. */
export type SummaryTile = {
  field: string;
  label: string;
  /** Debts are red. */
  type: SummaryItem['type'];
  isMoney?: boolean;
  /** Stands for a sum that the server leaves out. Without it the tile is left out, too. */
  emptyText?: string;
};

/** The tiles of a list. What the user has no right to see is `false`. */
export type SummaryTiles = readonly (SummaryTile | false)[];

export const countTile = (field: string, label: string, emptyText?: string): SummaryTile => ({
  field,
  label,
  type: 'count',
  emptyText,
});

export const amountTile = (field: string, label: string, emptyText?: string): SummaryTile => ({
  field,
  label,
  type: 'amount',
  isMoney: true,
  emptyText,
});

/** Money that somebody owes. */
export const debtTile = (field: string, label: string, emptyText?: string): SummaryTile => ({
  ...amountTile(field, label, emptyText),
  type: 'debt',
});

/** The sums of most documents. Each kind fills other fields. */
export const billTiles = (showsMoney = true): SummaryTiles => [
  countTile('count', statusText('summary.document_count')),
  countTile('billCount', statusText('summary.document_count')),
  {field: 'debtCount', label: statusText('summary.debt_document_count'), type: 'debt'},
  showsMoney && {field: 'costSum', label: statusText('summary.amount'), type: 'count', isMoney: true},
  showsMoney && debtTile('debtCostSum', statusText('summary.debt_amount')),
];

/** The tiles of what the server sums up for a list. */
export function summaryToItems(summary: object, tiles = billTiles()): SummaryItem[] {
  const sums = summary as Record<string, unknown>;
  return tiles.flatMap((tile) => {
    if (!tile) return [];
    const {field, label, type, isMoney, emptyText} = tile;
    const sum = sums[field];
    if (typeof sum !== 'number') return emptyText === undefined ? [] : {label, value: emptyText, type};
    const value = isMoney ? StringUtils.shortAmount(sum) : NumberUtils.toString(sum);
    return {label, value: value ?? '', type};
  });
}
