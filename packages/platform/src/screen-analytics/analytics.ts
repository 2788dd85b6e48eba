/*
 * Passes analytics calls on to the native module, which is looked up anew each time. Without it,
 * the calls still resolve, and nothing is logged.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { ScreenAnalytics } from './types';

const service = () => TurboModuleRegistry.get<ScreenAnalytics & TurboModule>('ZQScreenAnalytics');

export const analytics: ScreenAnalytics = {
  logScreenView: async (view) => service()?.logScreenView(view),
  logEvent: async (name, parameters = {}) => service()?.logEvent(name, parameters),
  setUserId: async (id) => service()?.setUserId(id),
  setAnalyticsCollectionEnabled: async (isEnabled) => service()?.setAnalyticsCollectionEnabled(isEnabled),
};
