import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OneWrite} from '@/core/net/OneWrite';
import {t} from '@/i18n/translate';
import type {DocumentDetail} from '../details/DocumentDetail';
import {findOutcome} from '../details/findOutcome';
import type {DocumentRecord} from '../DocumentRecord';
import type {RowView} from '../RowView';
import type {RequestParams} from '../lists/DocumentList';
import {DocumentOperation, type DocumentOperationViewProps} from './DocumentOperation';
import {DocumentOperationViewSendRequest} from './DocumentOperationViewSendRequest';

/** Sends one request for each document. A kind gives the request, and what the document is afterwards. */
export abstract class DocumentOperationSendRequest<
  Row extends object = object,
> extends DocumentOperation<Row> {
  /** Without a request the operation fails: the app can't do it yet. */
  abstract getRequestParams(document: Row): RequestParams | undefined;

  /** The document after the server has accepted the request: changed here, or read again. */
  abstract getUpdatedDocument(
    document: DocumentRecord<Row>,
  ): DocumentRecord<Row> | Promise<DocumentRecord<Row>>;

  /** Whether a document that was read after a lost answer shows that it is done: mostly it can't be done again then. */
  protected isDone(document: Row) {
    return !this.isValid(document);
  }

  /** After a lost answer `detail` tells what has become of the document. */
  async sendRequest(
    document: DocumentRecord<Row>,
    detail?: DocumentDetail<Row>,
  ): Promise<DocumentRecord<Row>> {
    const request = this.getRequestParams(document);
    if (!request) throw new Error(t('business:operation.not_implemented'));
    const {endPoint, params, method} = request;
    await new OneWrite().send(
      () => createHTTPTask(endPoint, params, method).promise,
      () => findOutcome(detail, document, (current) => this.isDone({...document, ...current})),
    );
    try {
      return await this.getUpdatedDocument(document);
    } catch {
      return document; // it is done, even if the document can't be read again
    }
  }

  override getDocumentOperationView(): RowView<DocumentOperationViewProps<Row>> {
    return DocumentOperationViewSendRequest<Row>;
  }
}
