import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { SessionReplay } from './types';

const service = () => TurboModuleRegistry.get<SessionReplay & TurboModule>('ZQSessionReplay');

export const sessionReplay: SessionReplay = {
  sendScreen: (name) => service()?.sendScreen(name),
  optIn: () => service()?.optIn(),
  optOut: () => service()?.optOut(),
  stopTracking: () => service()?.stopTracking(),
};
