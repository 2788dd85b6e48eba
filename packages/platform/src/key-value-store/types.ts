/** Texts by their keys, stored on the device. They are read and written at once, without a promise. */
export type KeyValueStore = {
  get: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
  keys: () => string[];
  clear: () => void;
};

export type ProtectedKeyValueStore = KeyValueStore & {
  /**
   * Encrypts a store that an earlier version wrote without encryption. Does nothing to other stores. If that
   * fails, for example on a full phone, the store keeps its content, and the next start can try again.
   */
  protect: () => Promise<void>;
  /**
   * Keeps all protected stores closed until the next start if the phone refuses this one now. Runs before the data
   * of a customer who signs in is stored.
   */
  closeIfRefused: () => void;
};
