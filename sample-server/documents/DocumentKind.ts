import {page, Refusal, search, stafferOf, textOf, type Answers, type Call} from '../answers';
import {Chance} from '../company/Chance';
import {Company} from '../company/Company';
import {privilegesOf} from '../company/privileges';
import {day, now} from '../company/time';
import type {Fields, KindData, Row} from './KindData';
import {createNaming} from './names';

/** Fields of a save that speak of the request, not of the document. */
const requestFields = new Set(['sysCode', 'userId', 'tallySetIds', 'generateRule', 'operType', 'timestamp']);

const withoutRequestFields = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([field]) => !requestFields.has(field)));

const isList = (value: unknown): value is Fields[] => Array.isArray(value);

type Follow = (row: Row, changes: Fields, company: Company) => void;

/** Lists, shows, saves, examines and cancels the documents of one kind, as the server does with all of them. */
export class DocumentKind {
  /** The first documents of a day. They take a while to make, so all companies of the day begin with the same. */
  private seeds?: {day: string; rows: Row[]};
  private readonly withNames;
  /** What changes in other kinds when a user examines, marks or cancels a document. */
  readonly followers: Follow[] = [];

  constructor(readonly data: KindData) {
    this.withNames = createNaming(data.references);
  }

  rows(company: Company) {
    return company.rows(this, () => {
      if (this.seeds?.day !== day()) this.seeds = {day: day(), rows: this.seed()};
      return [...this.seeds.rows];
    });
  }

  get(company: Company, id: unknown) {
    return this.rows(company).find((row) => row.id === id);
  }

  get answers(): Answers {
    const {path, lists = {}, questions = {}, changes = {}, privilege} = this.data;
    const answers: Answers = {
      [`POST ${path}/saveOrUpdate`]: (call) => this.save(call),
      [`GET ${path}/detail`]: (call) => this.detail(call),
      [`GET ${path}/detail/:id`]: (call) => this.detail(call),
    };
    for (const [list, event] of Object.entries({list: '', ...lists})) {
      answers[`POST ${path}/${list}/page`] = (call) => this.list(call, event);
      answers[`POST ${path}/${list}/stat`] = (call) => this.summary(call, event);
    }
    if (privilege) {
      answers[`GET ${path}/to/examine`] = (call) => this.examine(call);
      answers[`POST ${path}/to/examine`] = (call) => this.examine(call);
      answers[`GET ${path}/to/cancel`] = (call) => this.cancel(call);
    }
    for (const [question, answer] of Object.entries(questions)) {
      answers[`GET ${path}/${question}`] = (call) => answer(this.find(call), call);
    }
    for (const [change, run] of Object.entries(changes)) {
      answers[change.replace(' ', ` ${path}/`)] = (call) => {
        const row = this.find(call);
        this.mark(call.company, row, run(row, call));
      };
    }
    return {...answers, ...this.data.answers};
  }

  /** The document that a request is about. */
  find({company, sent}: Call) {
    const [id, code] = [Number(sent.id ?? sent.billId), textOf(sent.billCode)];
    const row = this.rows(company).find((one) => (id ? one.id === id : one[this.data.number[0]] === code));
    if (!row) throw new Refusal('单据不存在或已作废', 'The document does not exist or has been cancelled');
    return row;
  }

  examine(call: Call) {
    const row = this.find(call);
    const toExamine = call.sent.eventType !== 'UNEXAM';
    this.demand(call, row, toExamine ? 'EXAM' : 'UN_EXAM');
    this.refuseStale(row, call.sent.timestamp);
    if (row.enabled === 'N' || row.closed === 'Y') throw new Refusal('单据已锁定', 'The document is locked');
    if ((row.examined === 'Y') === toExamine) {
      throw toExamine
        ? new Refusal('单据已审核', 'The document has already been examined')
        : new Refusal('单据未审核', 'The document has not been examined');
    }
    const {accountId, accessories} = call.sent;
    // Payments and expenses are examined with the account that the money has really left, and with photos of it.
    const paid = accountId ? this.complete(call.company, {id: row.id, accountId, accessories}, row) : {};
    this.mark(call.company, row, {
      ...paid,
      examined: toExamine ? 'Y' : 'N',
      examinerName: toExamine ? stafferOf(call)?.stafferName : '',
      examineTime: toExamine ? now() : '',
    });
  }

  remove(call: Call) {
    const rows = this.rows(call.company);
    const row = this.find(call);
    rows.splice(rows.indexOf(row), 1);
    this.data.move?.(row, -1, call.company);
    this.tell(row, {examined: 'N'}, call.company);
  }

  /** Makes a document because of another one. */
  add(company: Company, fields: Fields) {
    const id = company.nextId++;
    const own = {
      id,
      createTime: now(),
      timestamp: Date.now(),
      [this.data.number[0]]: this.numberOf(id, day()),
    };
    this.rows(company).push(this.complete(company, {...fields, ...own}));
  }

  /** Changes a document because of another one, with all that follows. */
  change(company: Company, id: unknown, change: (row: Row) => Fields) {
    const row = this.get(company, id);
    if (row) this.replace(company, row, this.complete(company, {...change(row), id: row.id}, row));
  }

  private seed() {
    const company = new Company();
    const [codeField] = this.data.number;
    return this.data.seed(company, new Chance(1)).map((fields, index) => {
      const [id, createTime] = [index + 1, textOf(fields.createTime)];
      const code = {[codeField]: this.numberOf(id, createTime)};
      return this.complete(company, {...fields, ...code, id, timestamp: Date.parse(createTime)});
    });
  }

  private mark(company: Company, row: Row, changes: Fields) {
    this.replace(company, row, changes);
    this.tell(row, changes, company);
  }

  private tell(row: Row, changes: Fields, company: Company) {
    for (const follow of this.followers) follow(row, changes, company);
  }

  /** Puts a changed document in the place of the old one. Two changes within one millisecond still differ. */
  private replace(company: Company, row: Row, changes: Fields) {
    const rows = this.rows(company);
    const timestamp = Math.max(Date.now(), Number(row.timestamp ?? 0) + 1);
    rows[rows.indexOf(row)] = {...row, ...changes, timestamp};
  }

  /** One page of the documents, without what only single ones tell. */
  list(call: Call, event: string) {
    const {rows, hasNextPage} = page(this.select(call, event), call.sent);
    const left = new Set([...(this.data.detailFields ?? []), 'timestamp']);
    const isShown = ([field, value]: [string, unknown]) => !isList(value) && !left.has(field);
    return {rows: rows.map((row) => Object.fromEntries(Object.entries(row).filter(isShown))), hasNextPage};
  }

  private detail(call: Call) {
    const left = (this.data.listFields ?? []).map((field) => [field, undefined]);
    return {...this.find(call), ...Object.fromEntries(left)};
  }

  /** How many documents an event of the home screen means. */
  count(call: Call, event: string) {
    return this.select(call, event).length;
  }

  private summary(call: Call, event: string) {
    const rows = this.select(call, event);
    return this.data.summary?.(rows, call.sent) ?? {count: rows.length};
  }

  /** The documents that a list request means, newest first unless it sorts them. */
  select(call: Call, event = '') {
    const {filters, events = {}, sorts, search: fields} = this.data;
    const {company, sent} = call;
    const presets = [event, textOf(sent.eventType), textOf(sent.privilegeType)].flatMap(
      (name) => events[name] ?? [],
    );
    const tests = Object.entries(filters).flatMap(([parameter, [test, field]]) => {
      const wanted = textOf(sent[parameter]);
      return wanted ? {matches: test(wanted), field} : [];
    });
    const rows = search(this.rows(company), fields, sent.searchKey).filter(
      (row) =>
        presets.every((fits) => fits(row, call)) &&
        tests.every(({matches, field}) => matches(row[field], row)),
    );
    const sortType = textOf(sent.sortType);
    const field = sorts[sortType];
    rows.reverse();
    if (!field) return rows;
    const direction = sortType.endsWith('_A') ? 1 : -1;
    const order = (one: Row, other: Row) => {
      const [a, b] = [one[field] as string, other[field] as string];
      return a === b ? 0 : a < b ? -direction : direction;
    };
    return rows.sort(order);
  }

  private save(call: Call) {
    const {company, sent} = call;
    const rows = this.rows(company);
    const stored = sent.id ? this.find(call) : undefined;
    if (stored) {
      this.refuseStale(stored, sent.timestamp ?? 0);
      if (stored.examined === 'Y')
        throw new Refusal('单据已审核，不能修改', 'An examined document cannot be changed');
    }
    const id = stored?.id ?? company.nextId++;
    const person = stafferOf(call);
    const edited = {modifierName: person?.stafferName, modifyTime: now(), updateTime: now()};
    const created = {
      ...(this.data.privilege && {examined: 'N', enabled: 'Y'}),
      createrId: person?.id,
      createrName: person?.stafferName,
      createTime: now(),
      ...this.data.defaults,
      ...this.newNumber(call, id),
    };
    const fields = withoutRequestFields(sent);
    const row = this.complete(company, {...fields, ...(stored ? edited : created), id}, stored);
    if (stored) this.replace(company, stored, row);
    else rows.push({...row, timestamp: Date.now()});
    if (stored) this.data.move?.(stored, -1, company);
    this.data.move?.(row, 1, company);
    return {id, [this.data.number[0]]: row[this.data.number[0]]};
  }

  private cancel(call: Call) {
    const row = this.find(call);
    const reason = textOf(call.sent.reason);
    this.demand(call, row, 'CANC');
    if (!reason || reason.length > 100) throw new Refusal('请填写作废原因', 'Please give a reason');
    if (row.closed === 'Y') throw new Refusal('单据已锁定', 'The document is locked');
    this.remove(call);
  }

  /** The document after a save: the sent fields over the stored ones, with names, ids of lines and what follows. */
  private complete(company: Company, sent: Row, stored?: Row): Row {
    const row: Fields & {id: number} = {...stored, ...this.withNames(sent), id: sent.id};
    for (const field in sent) {
      const value = sent[field];
      if (isList(value)) row[field] = this.mergeLines(row.id, value, stored?.[field], field);
    }
    return Object.assign(row, this.data.complete?.(row, company));
  }

  /** Lines without an id are new and get one that no line of another document has. */
  private mergeLines(id: number, sent: Fields[], stored: unknown, field: string) {
    const before = isList(stored) ? stored : [];
    let lines = sent.map(this.withNames);
    if (this.data.changeSets?.includes(field)) {
      const changes = new Map(lines.map((line) => [line.id, line]));
      const kept = before.filter((line) => changes.get(line.id)?.operType !== 'DELETE');
      const added = lines.filter((line) => !line.id);
      lines = [...kept.map((line) => ({...line, ...changes.get(line.id)})), ...added];
    }
    let last = Math.max(id * 100, ...before.map((line) => Number(line.id)));
    return lines.map((line) => ({...line, operType: undefined, id: line.id || ++last}));
  }

  private numberOf(id: number, date: string) {
    return `${this.data.number[1]}${date.slice(2, 10).replaceAll('-', '')}${String(id).padStart(5, '0')}`;
  }

  private newNumber({company, sent}: Call, id: number) {
    const [field] = this.data.number;
    if (sent.generateRule !== 'MANUAL') return {[field]: this.numberOf(id, day())};
    // Some kinds save their number as "billCode" and show it by a name of their own.
    const number = textOf(sent[field] ?? sent.billCode);
    if (!number) throw new Refusal('请填写单号', 'Please enter the number');
    if (this.rows(company).some((row) => row[field] === number))
      throw new Refusal('单号重复', 'The number is taken');
    return {[field]: number};
  }

  private demand({account}: Call, row: Row, right: string) {
    const {privilege} = this.data;
    const code = `${typeof privilege === 'function' ? privilege(row) : privilege}_${right}`;
    const isHeld = privilegesOf(account).some((one) => one.code === code && one.enabled === 'Y');
    if (!account.isAdmin && !isHeld) throw new Refusal('您没有此操作权限', 'You may not do this', 403);
  }

  /** Somebody else has saved the document since it was read. Who sends no `timestamp` doesn't mind. */
  refuseStale(row: Row, timestamp: unknown) {
    if (timestamp === undefined || timestamp === row.timestamp) return;
    throw new Refusal(
      '单据已被他人修改，请刷新后重试',
      'Someone else has changed the document: please reload it',
    );
  }
}
