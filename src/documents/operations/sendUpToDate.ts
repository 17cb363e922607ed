import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';

/**
 * For a request by which the server replaces more than the user has changed: it is made from what the document has
 * become since they read it, so that what colleagues have stored meanwhile stays. One that can't be read is taken as it
 * is known.
 */
export const sendUpToDate = <Row extends object>(
  detail: DocumentDetail<Row>,
  known: DocumentRecord<Row>,
  send: (current: DocumentRecord<Row>) => Promise<unknown>,
) => ({
  promise: detail
    .getDocumentDetail(known)
    .catch(() => known)
    .then(send),
});
