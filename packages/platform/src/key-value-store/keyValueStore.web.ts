import type { KeyValueStore, ProtectedKeyValueStore } from './types';

export const openKeyValueStore = (id: string): KeyValueStore => {
  const prefix = `${id}/`;
  return {
    get: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => localStorage.setItem(prefix + key, value),
    remove: (key) => localStorage.removeItem(prefix + key),
    clear: () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .forEach((key) => localStorage.removeItem(key)),
  };
};

/** Opens a store without encryption, because browsers have no key store. */
export const openProtectedKeyValueStore = (id: string): ProtectedKeyValueStore => ({
  ...openKeyValueStore(id),
  protect: () => {},
});
