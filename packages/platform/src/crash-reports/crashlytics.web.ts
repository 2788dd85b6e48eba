/*
 * Appends breadcrumbs and errors to the lists of the shared `received`. Of an error, only message
 * and origin remain.
 */
import { received } from '../received';
import { toError } from './toError';
import type { CrashReporter } from './types';

export const crashlytics: CrashReporter = {
  log: (message) => received.breadcrumbs.push(message),
  recordError: (thrown, origin) => received.errors.push({ message: toError(thrown).message, origin }),
  setUserId: () => {},
  crash: () => {
    throw new Error('Crash asked for');
  },
};
