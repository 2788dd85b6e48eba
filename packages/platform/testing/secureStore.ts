const items = new Map<string, string>();
let isLocked = false;

export const AFTER_FIRST_UNLOCK = 0;

export const getItem = (name: string): string | null => (isLocked ? null : (items.get(name) ?? null));

export const setItem = (name: string, value: string): void => {
  if (isLocked) {
    throw new Error('User interaction is not allowed.');
  }
  items.set(name, value);
};

/** A phone that has not been unlocked since its start: nothing is found, nothing can be written. */
export const lockKeyStore = (lock: boolean): void => {
  isLocked = lock;
};
export const loseKeys = (): void => items.clear();
