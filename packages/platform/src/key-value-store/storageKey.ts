import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { uuidv4 } from '../random/uuidv4';

/**
 * The 32 characters that encrypt a store. Throws while the system's key store can't be read. They stay on their phone:
 * whoever restores its backup onto another one starts there without the customer.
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

/** A locked key store may say "no such item" of one that is there. It refuses to write, though: this throws then. */
const readAgainOnceOpen = (read: () => string | null, probe: string, options: object) => {
  setItem(probe, 'open', options);
  return read();
};
