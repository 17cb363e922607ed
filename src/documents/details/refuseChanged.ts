import {announceDocument} from '@/core/notifications/announceDocument';
import type {DocumentRecord, OperationType} from '../DocumentRecord';

/**
 * Fails for a document that a colleague has changed since the user chose it, so that what they want to do makes no sense
 * any more. Those who show the document then show why.
 */
export function refuseChanged(
  document: DocumentRecord,
  reason: string,
  type: OperationType = 'update',
): never {
  announceDocument(type, document);
  throw new Error(reason);
}
