import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import {OneWrite, type Outcome} from '@/core/net/OneWrite';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {Form} from '@/forms/Form';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {RequestParams} from '../lists/DocumentList';
import type {DocumentOperation} from '../operations/DocumentOperation';

/** What is done to a new document at once, such as to examine it. */
export type NewDocumentOperation = {name: string; doOperation: (billId: number) => Promise<unknown>};

export type NewestRow = Record<string, unknown> & {id: number};

type NewestRows = {rows?: NewestRow[] | null} | null;

/** Some bodies also say when they were sent. */
const describe = (values?: object) => JSON.stringify({...values, timestamp: undefined});

/** Saving a large order takes the server a while. */
const CREATE_TIMEOUT = 60_000;

/** In milliseconds: so long a save waits for the list in which a lost document could be found. */
const PATIENCE = 3000;

/**
 * Makes new documents of one kind: what their form starts with, how they are saved, and what is shown of them then.
 * Kinds with a numbering rule derive from `CreateNumberedDocument`.
 */
export abstract class CreateDocument<Values extends object = object> {
  abstract readonly documentName: string;
  /** The title of the screen, where "New" and the name don't do. */
  readonly title?: string;
  /** Off, the screen closes once the document is there, unless the user still has to see to it. */
  showDetailAfterCreated = true;
  /** What the user can do to the new document. */
  protected readonly operations: () => DocumentOperation[] = () => [];
  private readonly write = new OneWrite(() => this.documentName);
  /** What was sent last. */
  private sent: object = {};
  /** 0 where nobody tells it. */
  private createdId = 0;
  /** The user's newest document before anything was sent: only a later one can be the lost one. */
  private newestId?: number;

  /** `initialFormValues` go over all defaults. The steps before the form fill them, too. */
  constructor(public initialFormValues: Partial<Values> = {}) {}

  /** Adds what a step before the form has found out. */
  fill(values: Partial<Values>) {
    this.initialFormValues = {...this.initialFormValues, ...values};
  }

  async openForm() {
    await this.tellOfLost();
    void this.learnNewest();
    return this.getDocumentForm(await this.getInitialFormValues());
  }

  /** Fails where the user can't create such a document; the message then stands in place of the form. */
  abstract getInitialFormValues(): Promise<Partial<Values>>;
  abstract getDocumentForm(values: Partial<Values>): Form<Values, object>;
  /** The submitted form as the server wants it. */
  abstract getSaveValues(values: Values): object;
  abstract getRequestParams(): RequestParams;

  /** A kind without it isn't shown. */
  getDocumentDetail(): DocumentDetail | undefined {
    return undefined;
  }

  getDocumentOperations() {
    return this.operations();
  }

  getOperationOnNewDocument(): NewDocumentOperation | undefined {
    return undefined;
  }

  /** What else is due once the document is there. */
  async operationAfterCreateDocument(_id: number): Promise<void> {}

  /** Receives all the work, from the first photo that is uploaded: it goes on when the user leaves. */
  onBegin(_work: Promise<unknown>) {}

  /**
   * Runs after all that, whatever has come of it: without an answer the document may be there all the same. It runs again
   * whenever the user has done something to the new document.
   */
  onEnd() {}

  /**
   * For the documents that the user has made last: the list of a kind lies beside where it is saved. It is asked by number,
   * since a document may bear an earlier day; and in its usual order, since the numbers of another type, or of an earlier
   * rule, may all come before the new ones.
   */
  protected getNewestRequests(): RequestParams[] {
    const endPoint = this.getRequestParams().endPoint.replace(/[^/]+$/, 'list/page');
    const params = {
      ...RequestParamsUtils.getAllQueryTallySetParams(),
      createrId: RequestParamsUtils.getStafferParams().stafferId,
      pageNum: 0,
      pageSize: 10,
      offset: 0,
    };
    return [
      {endPoint, params: {...params, sortType: 'BILL_CODE'}},
      {endPoint, params},
    ];
  }

  /**
   * Whether a new row of that list is the document that was sent: it tells the same numbers. The server may round amounts,
   * some line by line, but ids differ by 1 or more. Servers write null or 0 for what a list doesn't tell. Where it tells other
   * numbers, nobody knows: the server may have filled them in.
   */
  protected isRowOf(sent: object, row: NewestRow): boolean | undefined {
    const tellsTheSame = Object.entries(sent).every(([key, value]: [string, unknown]) => {
      const isNumber = typeof value === 'number' && key !== 'timestamp';
      return !isNumber || !value || Math.abs(Number(row[key] || value) - value) < 1;
    });
    return tellsTheSame || undefined;
  }

  /** Saves the document, or finds the one that an earlier try has made although its answer was lost. */
  async createDocument(values: object): Promise<{id: number; lacksChanges: boolean}> {
    // The line may have been down when the form opened, or be slow.
    if (this.newestId === undefined) await this.learnNewest(PATIENCE);
    await this.write.send(
      async () => {
        this.sent = values;
        this.createdId = await this.save(values);
      },
      () => this.findLost(),
    );
    return {id: this.createdId, lacksChanges: describe(values) !== describe(this.sent)};
  }

  /** Once something is sent, the list might tell it, too. */
  private async learnNewest(timeout?: number) {
    if (this.write.isPending) return;
    this.newestId = undefined;
    const newestId = await this.getNewest(timeout)
      .then((rows) => Math.max(0, ...rows.map(({id}) => id)))
      .catch(() => undefined); // the user may not see the list, say
    if (!this.write.isPending) this.newestId = newestId;
  }

  /** Who gives another answer after a lost one begins another document, and must know that the first one is there. */
  private async tellOfLost() {
    if ((await this.write.lookForLost(() => this.findLost())) !== 'done') return;
    throw new Error(t('components:create_document_view.was_saved', {list: this.documentName}));
  }

  private async getNewest(timeout?: number) {
    const tasks = this.getNewestRequests().map(({endPoint, params, method}) =>
      createHTTPTask<NewestRows>(endPoint, params, method, undefined, {timeout}),
    );
    const pages = await Promise.all(tasks.map(({promise}) => promise));
    return pages.flatMap((page) => page?.rows ?? []);
  }

  private async findLost(): Promise<Outcome> {
    const {sent, newestId} = this;
    if (newestId === undefined) return 'unknown';
    const rows = await this.getNewest();
    const newer = rows.filter(({id}) => id > newestId);
    const found = newer.find((row) => this.isRowOf(sent, row));
    this.createdId = found?.id ?? 0;
    if (found) return 'done';
    if (newer.some((row) => this.isRowOf(sent, row) === undefined)) return 'unknown';
    // Who may not see the documents may get an empty list; one that is searched by a number can be empty, too.
    return newestId || rows.length ? 'notDone' : 'unknown';
  }

  private async save(values: object) {
    const {endPoint, params, method} = this.getRequestParams();
    const body = mergeParams(params, values as Params);
    const task = createHTTPTask<{id?: number} | number | null>(endPoint, body, method, undefined, {
      timeout: CREATE_TIMEOUT,
    });
    const answer = await task.promise;
    return typeof answer === 'number' ? answer : (answer?.id ?? 0); // some kinds come with nothing but their id
  }
}
