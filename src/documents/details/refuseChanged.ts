import {announceDocument} from '@/core/notifications/announceDocument';
import {t} from '@/i18n/translate';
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

/** For the screens that examine: a second examination would overwrite what was settled in the first one. */
export function refuseExamined(document: DocumentRecord<{examined?: string}>, type: OperationType) {
  if (document.examined === 'Y') {
    refuseChanged(document, t('business:examined_operation.already_examined'), type);
  }
}
