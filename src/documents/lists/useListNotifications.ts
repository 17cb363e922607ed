import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useRef} from 'react';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
  type Notification,
} from '@/core/notifications/notifications';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import type {DocumentRecord} from '../DocumentRecord';
import {changeDocuments, isListed, updateDocumentListData} from './useDocumentListData';

type Listeners<Row extends object> = {
  queryKey: QueryKey;
  selectedDocuments?: DocumentRecord<Row>[];
  onChangeSelectedDocuments?: (selection?: DocumentRecord<Row>[]) => void;
  /** An operation has ended, on any documents, and none has failed. */
  onSuccess: () => void;
  /** Documents of this list may have changed: the sums above it are out of date. It comes once the list is in front. */
  onChange: () => void;
  /** Whether the rows sum up other documents. */
  sumsUpDocuments: boolean;
  /** Whether the list shows. One beside others stays while they do. */
  isInFront: boolean;
  /** Other documents may have changed what is in the list. It comes once the list shows again. */
  onOtherChange: () => void;
};

/** Keeps a list and its selection in step with what was done to its documents, here or on any other screen. */
export function useListNotifications<Row extends object>({
  queryKey,
  selectedDocuments = [],
  onChangeSelectedDocuments,
  onSuccess,
  onChange,
  sumsUpDocuments,
  isInFront,
  onOtherChange,
}: Listeners<Row>) {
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
    const selection = changeDocuments(selectedDocuments, updatedDocument, type);
    if (selection !== selectedDocuments) onChangeSelectedDocuments?.(selection);
  });
  const isOwnChange = (notification: Notification) =>
    notification instanceof NotificationDocumentOperationFinish &&
    (hasChanged.current || notification.failTargets.some(isHere));
  useChangesInFront(isOwnChange, () => {
    hasChanged.current = false;
    onChange();
  });

  const haveOthersChanged = useRef(false);
  const catchUp = () => {
    if (haveOthersChanged.current) onOtherChange();
    haveOthersChanged.current = false;
  };
  useChangesInFront(
    (notification) =>
      (sumsUpDocuments || !isInFront) && isDocumentChange(notification) && !isOwnChange(notification),
    () => {
      haveOthersChanged.current = true;
      if (isInFront) catchUp();
    },
  );
  const show = useEffectEvent(catchUp);
  useEffect(() => {
    if (isInFront) show();
  }, [isInFront]);
}
