import type {Company} from './company/Company';
import type {Account} from './company/people';
import {inEnglish} from './english';

/** One request, as the functions that answer it see it. */
export type OpenCall = {
  company: Company;
  /** The ids in the path, the query and the body in one record. What comes by the path or the query is text. */
  sent: Record<string, unknown>;
};

/** A request that came with the token of a login. */
export type Call = OpenCall & {account: Account};

/** By route, such as "GET /v1/api/tally/set/list/all", what it answers: the data of the envelope. */
export type Answers<AnyCall = Call> = Record<string, (call: AnyCall) => unknown>;

/** A request that the server declines, with its words in both languages. */
export class Refusal extends Error {
  constructor(
    readonly chinese: string,
    readonly english: string,
    readonly code = 500,
    /** Refusals of business rules come with 200: only their envelope tells. */
    readonly status = 200,
  ) {
    super(english);
  }
}

export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** The staffer who asks. */
export const stafferOf = ({company, account}: Call) => company.staffer(account.stafferId);

/** The rows in which the search text occurs in one of the fields, whatever its case and in either language. */
export function search<Row extends object>(rows: Row[], fields: (keyof Row)[], searchKey: unknown) {
  const wanted = textOf(searchKey).toLowerCase();
  if (!wanted) return rows;
  const isIn = (text: string) => `${text}\n${inEnglish(text)}`.toLowerCase().includes(wanted);
  return rows.filter((row) => fields.some((field) => isIn(textOf(row[field]))));
}

/** Document lists ask from an offset, pickers by a page that counts from 1; without a size all rows come. */
export function page<Row>(rows: Row[], {offset, pageNum, pageSize}: Call['sent']) {
  const size = Number(pageSize) || rows.length;
  const start = Number(offset) || Math.max(0, (Number(pageNum) || 1) - 1) * size;
  return {rows: rows.slice(start, start + size), hasNextPage: start + size < rows.length};
}
