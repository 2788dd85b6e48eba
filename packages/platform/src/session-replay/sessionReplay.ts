/*
 * Forwards each call to the native replay module, looked up at that moment. Without the module,
 * the calls do nothing and don't throw.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { SessionReplay } from './types';

const service = () => TurboModuleRegistry.get<SessionReplay & TurboModule>('ZQSessionReplay');

export const sessionReplay: SessionReplay = {
  sendScreen: (name) => service()?.sendScreen(name),
  handleLink: (link) => service()?.handleLink(link),
  optIn: () => service()?.optIn(),
  optOut: () => service()?.optOut(),
  stopTracking: () => service()?.stopTracking(),
};
