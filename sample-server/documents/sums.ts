import type {Fields} from './KindData';

/** Amounts have two decimals. */
export const round = (amount: number) => Math.round(amount * 100) / 100;

export const sum = (rows: Fields[], field: string) =>
  round(rows.reduce((total, row) => total + (Number(row[field]) || 0), 0));

/** What is still owed on a bill. One that is marked as settled, but doesn't tell what was paid, has been paid in full. */
export function settle(cost: number, mark: unknown, alreadyPaid: unknown) {
  const paid = round(Number(alreadyPaid ?? (mark === 'Y' ? cost : 0)));
  const debt = round(cost - paid);
  return {paid, debt, settled: cost > 0 && debt <= 0 ? 'Y' : 'N'};
}
