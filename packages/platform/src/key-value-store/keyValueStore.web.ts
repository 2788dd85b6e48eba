/*
 * Keeps all stores in the one `localStorage` of the page, told apart by a prefix: "token" of the
 * store "profiles" is at "profiles/token".
 */
import type { KeyValueStore, ProtectedKeyValueStore } from './types';

export const openKeyValueStore = (id: string): KeyValueStore => {
  const prefix = `${id}/`;
  const keys = () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  const remove = (key: string) => localStorage.removeItem(prefix + key);
  return {
    // Only a missing item becomes undefined; an empty text stays.
    get: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => localStorage.setItem(prefix + key, value),
    remove,
    keys,
    // `keys` returns a finished array, so removing items doesn't disturb the loop.
    clear: () => keys().forEach(remove),
  };
};

/** Opens a store without encryption, because browsers have no key store. */
export const openProtectedKeyValueStore = (id: string): ProtectedKeyValueStore => ({
  ...openKeyValueStore(id),
  protect: async () => {},
  closeIfRefused: () => {},
});
