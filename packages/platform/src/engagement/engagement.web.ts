/*
 * Takes the place of the messaging service in a browser, and notes users, events and the request
 * for notifications in the shared `received` object.
 */
import { getUniqueId } from '../device/uniqueId';
import { received } from '../received';
import type { Engagement } from './types';

export const engagement: Engagement = {
  saveUser: (user) => {
    const { engagementUser: known } = received;
    // Attributes are merged on their own, because `...user` alone would replace them: after `{ a:
    // true }` and then `{ b: true }`, both remain.
    received.engagementUser = {
      ...known,
      ...user,
      attributes: { ...known?.attributes, ...user.attributes },
    };
  },
  trackEvent: (name, label) => {
    received.engagementEvents.push({ name, label });
  },
  askForNotifications: () => {
    received.isAskedForNotifications = true;
  },
  refreshToken: () => {},
  getInstallationId: async () => getUniqueId(),
  // Browsers receive no messages.
  resumeMessages: () => {},
};
