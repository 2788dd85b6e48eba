import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { PushMessaging } from './types';

export const messaging: PushMessaging = {
  getToken: async () =>
    (await TurboModuleRegistry.get<PushMessaging & TurboModule>('ZQPushMessaging')?.getToken()) ?? null,
};
