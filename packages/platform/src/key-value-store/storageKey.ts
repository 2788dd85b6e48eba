import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItem, setItem } from 'expo-secure-store';
import { uuidv4 } from '../random/uuidv4';

const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
const nameOf = (storeId: string) => `storage-key.${storeId.replace(/[^\w.-]/g, '')}`;
const probeOf = (storeId: string) => `${nameOf(storeId)}.probe`;

/**
 * Returns the 32 characters that encrypt a store, and creates them if there are none. Throws while the
 * system's key store can't be read. The key never leaves its phone, so a backup can't be read on another one.
 */
export const readOrCreateStorageKey = (storeId: string): { key: string; isNew: boolean } => {
  const name = nameOf(storeId);
  const known = getItem(name, OPTIONS) ?? readAgainOnceOpen(storeId);
  if (known) {
    return { key: known, isNew: false };
  }
  const key = uuidv4().replaceAll('-', '');
  setItem(name, key, OPTIONS);
  return { key, isNew: true };
};

/**
 * Makes sure that the key store is open, and reads the key again. A locked key store may report that a key
 * doesn't exist although it does, but it refuses to write. This function then throws.
 */
const readAgainOnceOpen = (storeId: string) => {
  setItem(probeOf(storeId), 'open', OPTIONS);
  return getItem(nameOf(storeId), OPTIONS);
};

/**
 * Rejects if the key of a store would be lost with the program. On a full Android phone, the key store
 * reports a new key as stored although only the memory has it. A removal writes the same file, and the key
 * store reports if that fails.
 */
export const confirmStorageKey = (storeId: string): Promise<void> =>
  deleteItemAsync(probeOf(storeId), OPTIONS);
