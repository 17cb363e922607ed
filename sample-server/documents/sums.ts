import type {Fields} from './KindData';

/** Amounts have two decimals. */
export const round = (amount: number) => Math.round(amount * 100) / 100;

export const sum = (rows: Fields[], field: string) =>
  round(rows.reduce((total, row) => total + (Number(row[field]) || 0), 0));
