/*
 * Passes reports to a native module that is looked up again at each call. Where it isn't
 * registered, `get` returns null and the call does nothing.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { toError } from './toError';
import type { CrashReporter } from './types';

type NativeCrashReporter = {
  log: (message: string) => void;
  recordError: (report: { name: string; message: string; stack: string; origin: string }) => void;
  setUserId: (id: string) => void;
  crash: () => void;
};

const reporter = () => TurboModuleRegistry.get<NativeCrashReporter & TurboModule>('ZQCrashReporter');

export const crashlytics: CrashReporter = {
  log: (message) => reporter()?.log(message),
  recordError: (thrown, origin = '') => {
    // A thrown text such as "No sensor" goes out with the name "Error" and that message.
    const { name, message, stack = '' } = toError(thrown);
    reporter()?.recordError({ name, message, stack, origin });
  },
  setUserId: (id) => reporter()?.setUserId(id),
  crash: () => reporter()?.crash(),
};
