import { nativeModule } from '../nativeModule';
import type { PushMessaging } from './types';

export const messaging: PushMessaging = {
  getToken: async () => (await nativeModule<PushMessaging>('ZQPushMessaging')?.getToken()) ?? null,
};
