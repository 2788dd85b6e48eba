import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { notifications } from '../notifications/notifications';
import type { Engagement } from './types';

/**
 * Returns the native module. If the build has none, the phone itself asks about notifications, and the other
 * functions do nothing.
 */
const getModule = () => TurboModuleRegistry.get<TurboModule & Engagement>('ZQEngagement');

export const engagement: Engagement = {
  saveUser: (user) => getModule()?.saveUser(user),
  trackEvent: (name, label) => getModule()?.trackEvent(name, label),
  askForNotifications: () => {
    const service = getModule();
    if (service) {
      service.askForNotifications();
    } else {
      notifications.askForPermission();
    }
  },
  refreshToken: () => getModule()?.refreshToken(),
  getInstallationId: async () => (await getModule()?.getInstallationId()) ?? '',
  resumeMessages: () => getModule()?.resumeMessages(),
};
