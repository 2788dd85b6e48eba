import { getUniqueId } from '../device/uniqueId';
import { received } from '../received';
import type { Engagement } from './types';

export const engagement: Engagement = {
  saveUser: (user) => {
    received.engagementUser = user;
  },
  trackEvent: (name, label) => {
    received.engagementEvents.push({ name, label });
  },
  askForNotifications: () => {
    received.isAskedForNotifications = true;
  },
  refreshToken: () => {},
  getInstallationId: async () => getUniqueId(),
  // No message is ever sent to a browser.
  resumeMessages: () => {},
};
