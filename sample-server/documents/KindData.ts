import type {Answers, Call} from '../answers';
import type {Chance} from '../company/Chance';
import type {Company} from '../company/Company';
import type {Filters} from './filters';
import type {References} from './names';

export type Fields = Record<string, unknown>;

/** A stored document, with the server's field names. It never changes: a change puts a new one in its place. */
export type Row = Readonly<Fields> & {readonly id: number};

/** What is special about a kind. Field names are those of its rows. */
export type KindData = {
  /** What its paths begin with, such as "/v1/api/business/bill". */
  path: string;
  /** The field of its number and the letters that numbers begin with. */
  number: [field: string, prefix: string];
  /** The first documents, oldest first, each with its `createTime`. Ids, number, names and `timestamp` are added. */
  seed(company: Company, chance: Chance): Fields[];
  /** Fields in which "searchKey" is looked for. */
  search: string[];
  filters: Filters;
  /** By `sortType`, the field to sort by: downwards, unless the type ends in "_A". */
  sorts: Record<string, string>;
  /** What the summary tells; the count alone without it. */
  summary?(rows: Row[], sent: Fields): Record<string, number>;
  /** Fields that come with lists only, or with single documents only. */
  listFields?: string[];
  detailFields?: string[];
  /** What "eventType" or "privilegeType" of a list stand for. Others change nothing. */
  events?: Record<string, (row: Row, call: Call) => boolean>;
  /** Further lists, by path behind `path`, each with its event. */
  lists?: Record<string, string>;
  /** Lists that a save sends as changes ("operType" in every line). Any other list comes whole. */
  changeSets?: string[];
  /** What a new document holds besides what the app sends. */
  defaults?: Fields;
  /** What its fields with ids point to, besides what all kinds refer to. */
  references?: References;
  /** What follows from the fields of a document, such as its sum. */
  complete?(row: Row, company: Company): Fields;
  /** What a document moves on others: 1 when it has been saved, -1 when it is taken back. An edit does both. */
  move?(row: Row, by: 1 | -1, company: Company): void;
  /** What the privileges to examine, unexamine and cancel begin with. Without it there are no such requests. */
  privilege?: string | ((row: Row) => string);
  /** Further questions about a document, such as "contact/list/:id": what they answer. */
  questions?: Record<string, (row: Row, call: Call) => unknown>;
  /** Further changes of a document, such as "PUT close/:id": the fields that they change. */
  changes?: Record<string, (row: Row, call: Call) => Fields>;
  /** Requests that fit none of these, or are answered otherwise, by method and whole path. */
  answers?: Answers;
};
