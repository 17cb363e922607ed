import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {NotificationDocumentOperationFinish, NotificationDocumentOperationSuccess} from './notifications';
import {NotificationService} from './NotificationService';

/** Ends work on a document that no open screen shows, as after a scan. Counts and sums follow it. */
export function announceWork(document: object) {
  const worked = {documentKey: '', ...document};
  NotificationService.send(new NotificationDocumentOperationFinish('update', [worked], []));
}

/** Ends an operation on one document: open lists and details then show what it has become. */
export function announceDocument(type: OperationType, document: DocumentRecord, isOutdated?: boolean) {
  NotificationService.send(new NotificationDocumentOperationSuccess(type, document, isOutdated));
  NotificationService.send(new NotificationDocumentOperationFinish(type, [document], []));
}
