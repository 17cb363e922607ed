import {
  NotificationDocumentOperationFinish,
  type Notification,
} from '../src/core/notifications/notifications';
import {NotificationService} from '../src/core/notifications/NotificationService';

/** The documents that the app has called changed since the test began: the home screen counts anew after them. */
export function changedDocuments() {
  const documents: object[] = [];
  const listen = (notification: Notification) => {
    if (notification instanceof NotificationDocumentOperationFinish) {
      documents.push(...notification.successTargets);
    }
  };
  beforeAll(() => NotificationService.addListener('notification', listen));
  beforeEach(() => void documents.splice(0));
  afterAll(() => NotificationService.removeListener('notification', listen));
  return documents;
}
