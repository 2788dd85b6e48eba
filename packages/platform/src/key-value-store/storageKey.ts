import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { uuidv4 } from '../random/uuidv4';

/**
 * Returns the 32 characters that encrypt a store, and creates them if there are none. Throws while the
 * system's key store can't be read. The key never leaves its phone, so a backup can't be read on another one.
 */
export const readOrCreateStorageKey = (storeId: string): { key: string; isNew: boolean } => {
  const name = `storage-key.${storeId.replace(/[^\w.-]/g, '')}`;
  const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const read = () => getItem(name, options);

  const known = read() ?? readAgainOnceOpen(read, `${name}.probe`, options);
  if (known) {
    return { key: known, isNew: false };
  }
  const key = uuidv4().replaceAll('-', '');
  setItem(name, key, options);
  return { key, isNew: true };
};

/**
 * Makes sure that the key store is open, and reads the key again. A locked key store may report that a key
 * doesn't exist although it does, but it refuses to write. This function then throws.
 */
const readAgainOnceOpen = (read: () => string | null, probe: string, options: object) => {
  setItem(probe, 'open', options);
  return read();
};
