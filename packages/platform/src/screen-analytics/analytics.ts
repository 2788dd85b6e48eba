import { nativeModule } from '../nativeModule';
import type { ScreenAnalytics } from './types';

const service = () => nativeModule<ScreenAnalytics>('ZQScreenAnalytics');

export const analytics: ScreenAnalytics = {
  logScreenView: async (view) => service()?.logScreenView(view),
  logEvent: async (name, parameters = {}) => service()?.logEvent(name, parameters),
  setUserId: async (id) => service()?.setUserId(id),
  setAnalyticsCollectionEnabled: async (isEnabled) => service()?.setAnalyticsCollectionEnabled(isEnabled),
};
