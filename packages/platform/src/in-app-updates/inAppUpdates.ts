import { NativeEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';
import type { CheckOptions, InAppUpdates, UpdateCheck, UpdateOptions } from './types';

type StoreModule = TurboModule & {
  checkNeedsUpdate: (options: CheckOptions & { isDebug: boolean }) => Promise<UpdateCheck>;
  startUpdate: (options: UpdateOptions) => Promise<void>;
  addListener: (event: string) => void;
  removeListeners: (count: number) => void;
};

/** Where the application's shell lacks the service, there is never a new version. */
const getModule = () => TurboModuleRegistry.get<StoreModule>('ZQInAppUpdates');

/** A client that says more in its log when asked to. */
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
