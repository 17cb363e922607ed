import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import {SimpleHTTPError, type Params} from '@/core/net/SimpleHTTPService';
import type {Form} from '@/forms/Form';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {RequestParams} from '../lists/DocumentList';
import type {DocumentOperation} from '../operations/DocumentOperation';

/** What is done to a new document at once, such as to examine it. */
export type NewDocumentOperation = {name: string; doOperation: (billId: number) => Promise<unknown>};

/** Some bodies also say when they were sent. */
const describe = (values: object) => JSON.stringify({...values, timestamp: undefined});

/** Saving a large order takes the server a while. */
const CREATE_TIMEOUT = 60_000;

/**
 * Makes new documents of one kind: what their form starts with, how they are saved, and what is shown of them then.
 * Kinds with a numbering rule derive from `CreateNumberedDocument`.
 */
export abstract class CreateDocument<Values extends object = object> {
  abstract readonly documentName: string;
  /** The title of the screen, where "New" and the name don't do. */
  readonly title?: string;
  /** What the user can do to the new document. */
  protected readonly operations: () => DocumentOperation[] = () => [];
  /** What was sent last, if no answer said what has become of it. */
  private lost?: {values: object; reason: unknown};

  /** `initialFormValues` go over all defaults. The steps before the form fill them, too. */
  constructor(public initialFormValues: Partial<Values> = {}) {}

  /** Adds what a step before the form has found out. */
  fill(values: Partial<Values>) {
    this.initialFormValues = {...this.initialFormValues, ...values};
  }

  /** Fails where the user can't create such a document; the message then stands in place of the form. */
  abstract getInitialFormValues(): Promise<Partial<Values>>;
  abstract getDocumentForm(values: Partial<Values>): Form<Values, object>;
  /** The submitted form as the server wants it. */
  abstract getSaveValues(values: Values): object;
  abstract getRequestParams(): RequestParams;

  /** Shows the new document. Without it the screen closes. */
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

  /** Runs after all that, whatever has come of it: without an answer the document may be there all the same. */
  onEnd() {}

  /**
   * Looks for a document that was sent without an answer, so that another try makes no second one. Gives its id, and
   * nothing where the server doesn't show it. Fails where that can't be found out.
   */
  protected async findLost(_values: object): Promise<number | undefined> {
    return undefined;
  }

  /** Gives the new document's id; 0 where nobody tells it. */
  async createDocument(values: object) {
    const {lost} = this;
    const found = lost && (await this.findLost(lost.values));
    if (found) {
      if (describe(values) === describe(lost.values)) return found;
      // It lacks what the user has changed since then, and to send that would make a second document.
      throw lost.reason;
    }
    try {
      return await this.send(values);
    } catch (error) {
      if (error instanceof SimpleHTTPError) throw error;
      this.lost = {values, reason: error};
      const created = await this.findLost(values).catch(() => undefined);
      if (!created) throw error;
      return created;
    }
  }

  private async send(values: object) {
    const {endPoint, params, method} = this.getRequestParams();
    const body = mergeParams(params, values as Params);
    const task = createHTTPTask<{id?: number} | null>(endPoint, body, method, undefined, {
      timeout: CREATE_TIMEOUT,
    });
    return (await task.promise)?.id ?? 0;
  }
}
