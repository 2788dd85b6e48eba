const items = new Map<string, { value: string; isInBackup: boolean; isOnDisk: boolean }>();
let isLocked = false;
let isFull = false;

export const AFTER_FIRST_UNLOCK = 0;
export const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;

export const getItem = (name: string): string | null => (isLocked ? null : (items.get(name)?.value ?? null));

export const setItem = (
  name: string,
  value: string,
  { keychainAccessible = AFTER_FIRST_UNLOCK } = {},
): void => {
  if (isLocked) {
    throw new Error('User interaction is not allowed.');
  }
  items.set(name, { value, isInBackup: keychainAccessible === AFTER_FIRST_UNLOCK, isOnDisk: !isFull });
};

export const deleteItemAsync = async (name: string): Promise<void> => {
  if (isFull) {
    throw new Error('Could not delete the item from SecureStore');
  }
  items.delete(name);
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
  [...items].forEach(([name, { isInBackup }]) => !isInBackup && items.delete(name));
};

/** Fills an Android phone. It keeps new items in memory, but reports them as stored. */
export const fillKeyStore = (fill: boolean): void => {
  isFull = fill;
};

/** Starts the program again: it finds what the disk has. */
export const restartKeyStore = (): void => {
  [...items].forEach(([name, { isOnDisk }]) => !isOnDisk && items.delete(name));
};
