import { received } from '../received';
import type { CrashReporter } from './types';

export const crashlytics: CrashReporter = {
  log: (message) => received.breadcrumbs.push(message),
  recordError: ({ message }, origin) => received.errors.push({ message, origin }),
  setUserId: () => {},
  crash: () => {
    throw new Error('Crash asked for');
  },
};
