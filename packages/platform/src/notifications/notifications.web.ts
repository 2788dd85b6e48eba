import { received } from '../received';
import type { Notifications } from './types';

/** Notifications for browsers, which have no push server. Journeys send them through `__platform`. */
export const notifications: Notifications = {
  createChannel: () => {},
  configure: ({ onNotification }) => {
    received.receiveNotification = (notification) =>
      onNotification({ data: {}, userInteraction: false, finish: () => {}, ...notification });
    if (received.launchingNotification) {
      received.receiveNotification({ ...received.launchingNotification, userInteraction: true });
    }
  },
  askForPermission: () => {},
  post: async (notification) => {
    received.postedNotifications.push(notification);
  },
};
