import {createHTTPTask} from '@/core/net/createHTTPTask';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '../DocumentRecord';
import {failWrite} from '../failWrite';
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

  /** The document after the server has accepted the request: changed here, or read again. `data` is the answer. */
  abstract getUpdatedDocument(
    document: DocumentRecord<Row>,
    data: unknown,
  ): DocumentRecord<Row> | Promise<DocumentRecord<Row>>;

  async sendRequest(document: DocumentRecord<Row>): Promise<DocumentRecord<Row>> {
    const request = this.getRequestParams(document);
    if (!request) throw new Error(t('business:operation.not_implemented'));
    const {endPoint, params, method} = request;
    const data = await createHTTPTask(endPoint, params, method).promise.catch(failWrite);
    try {
      return await this.getUpdatedDocument(document, data);
    } catch {
      return document; // it is done, even if the document can't be read again
    }
  }

  override getDocumentOperationView(): RowView<DocumentOperationViewProps<Row>> {
    return DocumentOperationViewSendRequest<Row>;
  }
}
