import { NativeEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';
import type { CheckOptions, InAppUpdates, UpdateCheck, UpdateOptions } from './types';

type StoreModule = TurboModule & {
  checkNeedsUpdate: (options: CheckOptions & { isDebug: boolean }) => Promise<UpdateCheck>;
  startUpdate: (options: UpdateOptions) => Promise<void>;
  addListener: (event: string) => void;
  removeListeners: (count: number) => void;
};

/** Returns the native module. Without it, there is never a new version. */
const getModule = () => TurboModuleRegistry.get<StoreModule>('ZQInAppUpdates');

/** Creates a client. With `isDebug`, it writes more to its log. */
export const createInAppUpdates = (isDebug: boolean): InAppUpdates => ({
  checkNeedsUpdate: async (options) =>
    (await getModule()?.checkNeedsUpdate({ ...options, isDebug })) ?? {
      shouldUpdate: false,
      storeVersion: options.curVersion,
    },
  startUpdate: async (options) => getModule()?.startUpdate(options),
  addIntentSelectionListener: (listener) => {
    const module = getModule();
    if (module) {
      new NativeEventEmitter(module).addListener('updateStatus', listener);
    }
  },
});
