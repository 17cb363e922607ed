import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/**
 * The document as it stands after the server has accepted a write. The write counts whether or not it can be read
 * again: then the document is shown with what is known here, which the caller passes.
 */
export async function readAfterWrite<Row extends object>(
  detail: DocumentDetail<Row>,
  known: DocumentRecord<Row>,
): Promise<DocumentRecord<Row>> {
  try {
    return await detail.getDocumentDetail(known);
  } catch {
    return known;
  }
}
