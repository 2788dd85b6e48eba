import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItem, setItem } from 'expo-secure-store';
import { uuidv4 } from '../random/uuidv4';

/**
 * Returns the 32 characters that encrypt a store, or undefined if there are none. Throws while the system's key
 * store can't be read. The key never leaves its phone, so a backup can't be read on another one.
 */
export const readStorageKey = (storeId: string): string | undefined => {
  try {
    const key = read(storeId, 'key');
    if (key) {
      return key;
    }
  } catch {
    // The copy may still be readable.
  }
  // A locked key store may report that a key doesn't exist although it does. But it refuses to write, so this
  // line then throws.
  write(storeId, 'probe', 'open');
  const found = read(storeId, 'copy') ?? read(storeId, 'key');
  if (found) {
    try {
      keep(storeId, found);
    } catch {
      // The store opens all the same. The next start tries again.
    }
  }
  return found ?? undefined;
};

/** Creates the key of a store that has none. */
export const createStorageKey = (storeId: string): string => {
  const key = uuidv4().replaceAll('-', '');
  keep(storeId, key);
  return key;
};

/**
 * Rejects if the key of a store would be lost with the program. On a full Android phone, the key store
 * reports a new key as stored although only the memory has it. A removal writes the same file, and the key
 * store reports if that fails.
 */
export const confirmStorageKey = (storeId: string): Promise<void> =>
  deleteItemAsync(...placeOf(storeId, 'probe'));

/** Stores a key twice. If Android fails to read an item, `expo-secure-store` deletes it without an error. */
const keep = (storeId: string, key: string): void => {
  // The copy is only read if there is no key. So a program that ends between these lines leaves no key without
  // a copy.
  write(storeId, 'copy', key);
  write(storeId, 'key', key);
};

type Item = 'key' | 'copy' | 'probe';

const read = (storeId: string, item: Item) => getItem(...placeOf(storeId, item));
const write = (storeId: string, item: Item, value: string) => {
  const [name, options] = placeOf(storeId, item);
  setItem(name, value, options);
};

/**
 * Returns the name and the options of an item. Each item has a service of its own. If Android doesn't find the
 * key of a service for a moment, a write makes a new one, and all other items of the service are lost.
 */
const placeOf = (storeId: string, item: Item) => {
  const name = `storage-${item}.${storeId.replace(/[^\w.-]/g, '')}`;
  return [name, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, keychainService: name }] as const;
};
