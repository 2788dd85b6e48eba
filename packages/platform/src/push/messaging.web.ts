import type { PushMessaging } from './types';

export const messaging: PushMessaging = { getToken: async () => null };
