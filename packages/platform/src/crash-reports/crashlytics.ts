import { TurboModuleRegistry, type TurboModule } from 'react-native';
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
  recordError: ({ name, message, stack = '' }, origin = '') =>
    reporter()?.recordError({ name, message, stack, origin }),
  setUserId: (id) => reporter()?.setUserId(id),
  crash: () => reporter()?.crash(),
};
