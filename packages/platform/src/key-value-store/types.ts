/** Texts under text keys, kept on the device, read and written at once. */
export type KeyValueStore = {
  get: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
  clear: () => void;
};

export type ProtectedKeyValueStore = KeyValueStore & {
  /** Encrypts a store that was written before stores were encrypted; does nothing to any other. */
  protect: () => void;
};
