import {useEffect, useEffectEvent} from 'react';
import type {Notification} from './notifications';
import {NotificationService} from './NotificationService';

/** Hears every notification while the screen lives. The handler of the latest render is the one in force. */
export function useNotificationHandler(handler: (notification: Notification) => void) {
  const onNotification = useEffectEvent(handler);
  useEffect(() => {
    const listener = (notification: Notification) => onNotification(notification);
    NotificationService.addListener('notification', listener);
    return () => NotificationService.removeListener('notification', listener);
  }, []);
}
