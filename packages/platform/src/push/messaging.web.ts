import type { PushMessaging } from './types';

export const messaging: PushMessaging = {
  getToken: async () => null,
  getPermissions: async () => {
    const alert = globalThis.Notification?.permission === 'granted';
    return { alert, lockScreen: alert, notificationCenter: alert };
  },
};
