import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { Engagement } from './types';

/** Does nothing where the application's shell lacks the service. */
const getModule = () => TurboModuleRegistry.get<TurboModule & Engagement>('ZQEngagement');

export const engagement: Engagement = {
  saveUser: (user) => getModule()?.saveUser(user),
  trackEvent: (name, label) => getModule()?.trackEvent(name, label),
  askForNotifications: () => getModule()?.askForNotifications(),
  refreshToken: () => getModule()?.refreshToken(),
  getInstallationId: async () => (await getModule()?.getInstallationId()) ?? '',
  resumeMessages: () => getModule()?.resumeMessages(),
};
