import { received } from '../received';
import type { Notifications } from './types';

/** A browser has no push server: what arrives comes from a journey. */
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
