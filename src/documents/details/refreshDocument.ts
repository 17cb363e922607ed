import {announceDocument} from '@/core/notifications/announceDocument';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/**
 * Shows anew a document that something else has changed, such as an order of which a delivery was made. If it can't be
 * read, an open detail asks for it itself.
 */
export async function refreshDocument<Row extends object>(
  detail: DocumentDetail<Row>,
  document: DocumentRecord<Row>,
  type: OperationType = 'update',
) {
  const current = await detail.getDocumentDetail(document).catch(() => undefined);
  announceDocument(type, current ?? document, !current);
}
