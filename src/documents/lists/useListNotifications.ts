import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useContext, useRef} from 'react';
import {PageInFront} from '@/core/navigation/PageInFront';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
  type Notification,
} from '@/core/notifications/notifications';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import type {DocumentRecord} from '../DocumentRecord';
import {isListed, updateDocumentListData} from './useDocumentListData';

type Listeners = {
  queryKey: QueryKey;
  /** An operation has ended, on any documents, and none has failed. */
  onSuccess: () => void;
  /** Whether the rows rest on other documents. */
  restsOnOthers: boolean;
  /** The sums above the list are out of date. It comes once the list is in front. */
  onChange: () => void;
};

/** Keeps a list in step with what was done to its documents, here or on any other screen. */
export function useListNotifications({queryKey, onSuccess, restsOnOthers, onChange}: Listeners) {
  const client = useQueryClient();
  const hasChanged = useRef(false);
  const isHere = (document: DocumentRecord) => isListed(queryKey, client, document);
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationDocumentOperationFinish) {
      const {failTargets} = notification;
      if (!failTargets.length) onSuccess();
      // They may have been changed all the same, or by somebody else before.
      if (failTargets.some(isHere)) void client.invalidateQueries({queryKey});
    }
    if (!(notification instanceof NotificationDocumentOperationSuccess)) return;
    const {updatedDocument, type, isOutdated} = notification;
    const wasHere = isHere(updatedDocument);
    if (wasHere && type !== 'none') hasChanged.current = true;
    updateDocumentListData(queryKey, client, updatedDocument, type);
    // Only now: the answer knows more than what is put into the rows meanwhile.
    if (wasHere && isOutdated) void client.invalidateQueries({queryKey});
  });

  const isOwnChange = (notification: Notification) =>
    notification instanceof NotificationDocumentOperationFinish &&
    (hasChanged.current || notification.failTargets.some(isHere));
  const isPageInFront = useContext(PageInFront) ?? true;
  /** Behind another page of the screen, documents may also have come here or left: the rows are asked for once more. */
  const concernsRows = (notification: Notification) =>
    isDocumentChange(notification) && (!isPageInFront || (restsOnOthers && !isOwnChange(notification)));
  useChangesInFront(concernsRows, () => void client.invalidateQueries({queryKey}));
  useChangesInFront(
    (notification) => isOwnChange(notification) || concernsRows(notification),
    () => {
      hasChanged.current = false;
      onChange();
    },
  );
}
