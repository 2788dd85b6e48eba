import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { notifications } from '../notifications/notifications';
import type { Engagement } from './types';

/** Where the application's shell lacks the service, the phone itself asks about notifications, and the rest does nothing. */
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
