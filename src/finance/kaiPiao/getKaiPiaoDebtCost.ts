import {NumberUtils} from '@/core/util/NumberUtils';

/** What a customer still owes on an invoice; nothing where the server doesn't tell both amounts. */
export function getKaiPiaoDebtCost(cost?: number | null, notesCost?: number | null) {
  if (typeof cost !== 'number' || typeof notesCost !== 'number') return undefined;
  return NumberUtils.truncateNumber(cost - notesCost);
}
