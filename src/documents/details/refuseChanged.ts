import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {announceDocument} from '@/core/notifications/announceDocument';
import {t} from '@/i18n/translate';
import type {Bill} from '../Bill';
import type {DocumentRecord, OperationType} from '../DocumentRecord';

/** As servers number a request that doesn't fit what they hold by now. */
const CONFLICT = 409;

/**
 * Fails for a document that a colleague has changed since the user chose it, so that what they want to do makes no sense
 * any more. Those who show the document then show why. It counts as a refusal of the server: nothing is done.
 */
export function refuseChanged(
  document: DocumentRecord,
  reason: string,
  type: OperationType = 'update',
): never {
  announceDocument(type, document);
  throw new SimpleHTTPError(reason, CONFLICT);
}

/**
 * For the screens that examine or edit: a second examination would overwrite what was settled in the first one, and an
 * edit what was examined.
 */
export function refuseExaminedOrVoided(
  document: DocumentRecord<Pick<Bill, 'examined' | 'enabled'>>,
  type: OperationType,
) {
  const {examined, enabled} = document;
  if (enabled === 'N') refuseChanged(document, t('business:examined_operation.already_voided'), type);
  if (examined === 'Y') refuseChanged(document, t('business:examined_operation.already_examined'), type);
}
