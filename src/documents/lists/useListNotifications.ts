import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import type {DocumentRecord} from '../DocumentRecord';
import {changeDocuments, isListed, updateDocumentListData} from './useDocumentListData';

type Listeners<Row extends object> = {
  queryKey: QueryKey;
  selectedDocuments?: DocumentRecord<Row>[];
  onChangeSelectedDocuments?: (selection?: DocumentRecord<Row>[]) => void;
  onFinish: (notification: NotificationDocumentOperationFinish) => void;
};

/** Keeps a list and its selection in step with what was done to its documents, here or on any other screen. */
export function useListNotifications<Row extends object>({
  queryKey,
  selectedDocuments = [],
  onChangeSelectedDocuments,
  onFinish,
}: Listeners<Row>) {
  const client = useQueryClient();
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationDocumentOperationFinish) {
      onFinish(notification);
      // They may have been changed all the same, or by somebody else before.
      if (notification.failTargets.some((target) => isListed(queryKey, client, target))) {
        void client.invalidateQueries({queryKey});
      }
    }
    if (!(notification instanceof NotificationDocumentOperationSuccess)) return;
    const {updatedDocument, type, isOutdated} = notification;
    updateDocumentListData(queryKey, client, updatedDocument, type);
    if (isOutdated) void client.invalidateQueries({queryKey});
    const selection = changeDocuments(selectedDocuments, updatedDocument, type);
    if (selection !== selectedDocuments) onChangeSelectedDocuments?.(selection);
  });
}
