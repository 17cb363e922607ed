import {EventEmitter} from '../util/EventEmitter';
import type {Notification} from './notifications';

/** The app-wide channel on which screens tell each other what has changed. It keeps nothing. */
class NotificationChannel extends EventEmitter<{notification: Notification}> {
  send(notification: Notification) {
    this.emit('notification', notification);
  }
}

export const NotificationService = new NotificationChannel();
