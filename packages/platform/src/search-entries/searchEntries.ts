/*
 * Hands entries to the phone's search and reports which one was tapped. An entry that started the
 * program comes from `getInitial`, later taps reach the listener.
 */
import { NativeEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';
import type { SearchEntries, SearchEntry } from './types';

type SearchIndex = TurboModule & {
  index: (entries: readonly SearchEntry[]) => Promise<void>;
  getInitialEntry: () => Promise<string | null>;
  /**
   * `NativeEventEmitter` calls this and `removeListeners` as listeners come and go.
   */
  addListener: (event: string) => void;
  removeListeners: (count: number) => void;
};

/** Returns the native module. Without it, the phone's search finds nothing. */
const getModule = () => TurboModuleRegistry.get<SearchIndex>('ZQSearchIndex');

export const searchEntries: SearchEntries = {
  index: async (entries) => getModule()?.index(entries),
  getInitial: async () => (await getModule()?.getInitialEntry()) ?? null,
  listen: (onTap) => {
    const module = getModule();
    // On iOS, `NativeEventEmitter` throws if it gets no module.
    if (!module) {
      return () => {};
    }
    const subscription = new NativeEventEmitter(module).addListener('searchEntryTapped', onTap);
    return () => subscription.remove();
  },
};
