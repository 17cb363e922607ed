import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useContext, useRef} from 'react';
import {PageInFront} from '../navigation/PageInFront';
import {useLatest} from '../util/useLatest';
import {
  NotificationDocumentCreation,
  NotificationDocumentOperationFinish,
  type Notification,
} from './notifications';
import {useNotificationHandler} from './useNotificationHandler';

/** Some document may have another state now, or be new, also where an operation has failed: its answer may be lost. */
export const isDocumentChange = (notification: Notification) =>
  notification instanceof NotificationDocumentCreation ||
  (notification instanceof NotificationDocumentOperationFinish &&
    notification.type !== 'none' &&
    notification.successTargets.length + notification.failTargets.length > 0);

/**
 * Calls `update` after the changes that `isMeant` picks out, once for all that came together: at once while this screen,
 * and this page of it, is in front, otherwise when the user is back. A creation counts when it has ended, also with a
 * failure: without an answer only the server can tell whether the document is there.
 */
export function useChangesInFront(isMeant: (notification: Notification) => boolean, update: () => void) {
  const latest = useLatest(update);
  const isPageInFront = useContext(PageInFront) ?? true;
  const isInFront = useRef(false);
  const isOutdated = useRef(false);
  const updateInFront = useCallback(() => {
    if (!isOutdated.current || !isInFront.current) return;
    isOutdated.current = false;
    latest.current();
  }, [latest]);

  useFocusEffect(
    useCallback(() => {
      isInFront.current = isPageInFront;
      updateInFront();
      return () => {
        isInFront.current = false;
      };
    }, [updateInFront, isPageInFront]),
  );
  useNotificationHandler((notification) => {
    if (!isMeant(notification)) return;
    const note = () => {
      isOutdated.current = true;
      queueMicrotask(updateInFront); // one change may be told in several notifications
    };
    if (notification instanceof NotificationDocumentCreation) notification.end.then(note, note);
    else note();
  });
}
