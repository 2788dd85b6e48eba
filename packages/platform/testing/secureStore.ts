type Options = { keychainAccessible?: number; keychainService?: string };
type Item = { value: string; secret: object; isInBackup: boolean; isOnDisk: boolean };

const items = new Map<string, Item>();
/** Keys of the system. Each encrypts all items of one service. */
const secrets = new Map<string, object>();
let isLocked = false;
let isFull = false;
let failure = { afterCalls: Infinity, how: 'refuses' };

export const AFTER_FIRST_UNLOCK = 0;
export const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;

/** Returns null and deletes the item if the system doesn't find the key that has encrypted it. */
export const getItem = (name: string, { keychainService = '' }: Options = {}): string | null => {
  const path = `${keychainService}-${name}`;
  const isLost = isFailing() || items.get(path)?.secret !== secrets.get(keychainService);
  if (isLocked) {
    return null;
  }
  if (isLost) {
    items.delete(path);
  }
  return items.get(path)?.value ?? null;
};

/** Makes a new key if the system doesn't find that of the service. Its other items are then lost. */
export const setItem = (
  name: string,
  value: string,
  { keychainAccessible = AFTER_FIRST_UNLOCK, keychainService = '' }: Options = {},
): void => {
  if (isLocked) {
    throw new Error('User interaction is not allowed.');
  }
  const known = secrets.get(keychainService);
  const secret = isFailing() || !known ? {} : known;
  secrets.set(keychainService, secret);
  items.set(`${keychainService}-${name}`, {
    value,
    secret,
    isInBackup: keychainAccessible === AFTER_FIRST_UNLOCK,
    isOnDisk: !isFull,
  });
};

export const deleteItemAsync = async (
  name: string,
  { keychainService = '' }: Options = {},
): Promise<void> => {
  if (isFull) {
    throw new Error('Could not delete the item from SecureStore');
  }
  items.delete(`${keychainService}-${name}`);
};

/**
 * Makes two calls in a row fail, after this many others. Android doesn't find its own key at that moment, reports
 * nothing and loses items. Any phone can refuse a call.
 */
export const failKeyStore = (afterCalls: number, how: 'loses' | 'refuses' = 'refuses'): void => {
  failure = { afterCalls, how };
};

const isFailing = (): boolean => {
  const calls = failure.afterCalls--;
  if (calls > 0 || calls < -1) {
    return false;
  }
  if (failure.how === 'refuses') {
    throw new Error('The key store has failed.');
  }
  return true;
};

/**
 * Locks the key store, as on a phone that hasn't been unlocked since its start. Nothing can be found or
 * written.
 */
export const lockKeyStore = (lock: boolean): void => {
  isLocked = lock;
};

/** Restores the backup of an iPhone on another one. */
export const restoreOnOtherPhone = (): void => {
  [...items].forEach(([path, { isInBackup }]) => !isInBackup && items.delete(path));
};

/** Fills an Android phone. It keeps new items in memory, but reports them as stored. */
export const fillKeyStore = (fill: boolean): void => {
  isFull = fill;
};

/** Starts the program again: it finds what the disk has. */
export const restartKeyStore = (): void => {
  [...items].forEach(([path, { isOnDisk }]) => !isOnDisk && items.delete(path));
};
