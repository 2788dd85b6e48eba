import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { readOrCreateStorageKey } from './storageKey';
import type { KeyValueStore, ProtectedKeyValueStore } from './types';

export const openKeyValueStore = (id: string): KeyValueStore => {
  let opened: MMKV | undefined;
  return accessTo(() => (opened ??= createMMKV({ id })));
};

/**
 * A store whose file is encrypted, with its key in the system's key store. While that key can't be read (a phone
 * not yet unlocked since its start) every access throws, and the next one tries again.
 */
export const openProtectedKeyValueStore = (id: string): ProtectedKeyValueStore => {
  let opened: MMKV | undefined;
  const open = () => (opened ??= isProtected(id) || !existsMMKV(id) ? openEncrypted(id) : createMMKV({ id }));
  const access = accessTo(open);
  return {
    ...access,
    // Most devices never write some of their stores: a start need not make keys for those.
    get: (key) => (opened || existsMMKV(id) ? access.get(key) : undefined),
    protect: () => {
      if (existsMMKV(id) && !isProtected(id)) {
        open().encrypt(readOrCreateStorageKey(id).key, ENCRYPTION);
        markProtected(id);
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

/** A file doesn't tell whether it is encrypted, and one that is opened the wrong way loses its content. */
let marks: MMKV | undefined;
const protectedStores = () => (marks ??= createMMKV({ id: 'protected-stores' }));
const isProtected = (id: string) => protectedStores().contains(id);
const markProtected = (id: string) => protectedStores().set(id, true);

const openEncrypted = (id: string): MMKV => {
  const { key, isNew } = readOrCreateStorageKey(id);
  if (isNew) {
    // Its former key is gone for good, as after a restore onto another phone.
    deleteMMKV(id);
  }
  markProtected(id);
  return createMMKV({ id, encryptionKey: key, encryptionType: ENCRYPTION });
};
