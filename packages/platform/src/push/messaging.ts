import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { PushMessaging } from './types';

const getModule = () => TurboModuleRegistry.get<PushMessaging & TurboModule>('ZQPushMessaging');

export const messaging: PushMessaging = {
  getToken: async () => (await getModule()?.getToken()) ?? null,
  getPermissions: async () =>
    (await getModule()?.getPermissions()) ?? { alert: false, lockScreen: false, notificationCenter: false },
};
