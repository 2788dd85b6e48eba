import type { Configuration } from 'react-native-mmkv';

type File = { key?: string; values: Map<string, unknown> };

/** Disk of the device. A file that is opened with the wrong key loses its content, as on a phone. */
const files = new Map<string, File>();

/** Changes of a file that fail, as on a phone without free storage. */
type Change = 'set' | 'encrypt';
let refused: readonly Change[] = [];

export const refuseChanges = (...changes: Change[]): void => {
  refused = changes;
};

const needStorage = (change: Change) => {
  if (refused.includes(change)) {
    throw new Error(`Failed to ${change}`);
  }
};

export const createMMKV = ({ id, encryptionKey }: Configuration) => {
  const known = files.get(id);
  const file: File =
    known?.key === encryptionKey && known ? known : { key: encryptionKey, values: new Map() };
  files.set(id, file);
  return {
    getString: (key: string) => file.values.get(key),
    set: (key: string, value: unknown) => {
      needStorage('set');
      file.values.set(key, value);
    },
    remove: (key: string) => file.values.delete(key),
    clearAll: () => file.values.clear(),
    contains: (key: string) => file.values.has(key),
    encrypt: (key: string) => {
      needStorage('encrypt');
      file.key = key;
    },
  };
};

export const existsMMKV = (id: string) => files.has(id);
export const deleteMMKV = (id: string) => files.delete(id);
export const isFileEncrypted = (id: string) => files.get(id)?.key !== undefined;
