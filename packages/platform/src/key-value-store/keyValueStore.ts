import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { readOrCreateStorageKey } from './storageKey';
import type { KeyValueStore, ProtectedKeyValueStore } from './types';

export const openKeyValueStore = (id: string): KeyValueStore => {
  let opened: MMKV | undefined;
  return accessTo(() => (opened ??= createMMKV({ id })));
};

/**
 * Opens a store whose file is encrypted. The key is in the system's key store. On a phone that hasn't been
 * unlocked since its start, the key can't be read. Every access then throws, and the next one tries again.
 */
export const openProtectedKeyValueStore = (id: string): ProtectedKeyValueStore => {
  let opened: MMKV | undefined;
  const open = () => (opened ??= isProtected(id) || !existsMMKV(id) ? openEncrypted(id) : createMMKV({ id }));
  const access = accessTo(open);
  return {
    ...access,
    // Reading doesn't create a store. Most devices never write some of their stores, so the start needs no
    // keys for them.
    get: (key) => (opened || existsMMKV(id) ? access.get(key) : undefined),
    protect: () => {
      if (!existsMMKV(id) || isProtected(id)) {
        return;
      }
      const { key } = readOrCreateStorageKey(id);
      const store = open();
      // Marks the store first: a full phone may refuse the mark, and an encrypted store without it is lost.
      markProtected(id);
      try {
        store.encrypt(key, ENCRYPTION);
      } catch (error) {
        protectedStores().remove(id);
        throw error;
      }
    },
  };
};

const ENCRYPTION = 'AES-256';

const accessTo = (open: () => MMKV): KeyValueStore => ({
  get: (key) => open().getString(key),
  set: (key, value) => open().set(key, value),
  remove: (key) => {
    open().remove(key);
  },
  clear: () => open().clearAll(),
});

/**
 * List of the encrypted stores. A file doesn't show whether it is encrypted, and opening it the wrong way
 * would lose its content.
 */
let marks: MMKV | undefined;
const protectedStores = () => (marks ??= createMMKV({ id: 'protected-stores' }));
const isProtected = (id: string) => protectedStores().contains(id);
const markProtected = (id: string) => protectedStores().set(id, true);

const openEncrypted = (id: string): MMKV => {
  const { key, isNew } = readOrCreateStorageKey(id);
  if (isNew) {
    // The old key is lost, for example after a restore on another phone.
    deleteMMKV(id);
  }
  markProtected(id);
  return createMMKV({ id, encryptionKey: key, encryptionType: ENCRYPTION });
};
