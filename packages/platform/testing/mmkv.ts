import type { Configuration } from 'react-native-mmkv';

type File = { key?: string; values: Map<string, unknown> };

/** Disk of the device. A file that is opened with the wrong key loses its content, as on a phone. */
const files = new Map<string, File>();

let changesLeft = Infinity;

/** Allows this many changes. Later ones fail, as on a full phone or after the end of the program. */
export const allowChanges = (count: number): void => {
  changesLeft = count;
};

let lostFile: string | undefined;

/**
 * Makes a full phone lose the content of this file, although it reports success. The content is only found
 * until the file is read from the disk again.
 */
export const loseFile = (id?: string): void => {
  lostFile = id;
};

const readFromDisk = (id: string) => {
  if (id === lostFile) {
    files.get(id)?.values.clear();
  }
};

/** Starts the program again: it finds what the disk has. */
export const restart = (): void => [...files.keys()].forEach(readFromDisk);

const change = () => {
  if (changesLeft === 0) {
    throw new Error('No change possible');
  }
  changesLeft--;
};

export const createMMKV = ({ id, encryptionKey }: Configuration) => {
  const known = files.get(id);
  const file: File =
    known?.key === encryptionKey && known ? known : { key: encryptionKey, values: new Map() };
  files.set(id, file);
  return {
    getString: (key: string) => file.values.get(key),
    set: (key: string, value: unknown) => {
      change();
      file.values.set(key, value);
    },
    remove: (key: string) => file.values.delete(key),
    clearAll: () => {
      change();
      file.values.clear();
    },
    getAllKeys: () => [...file.values.keys()],
    contains: (key: string) => file.values.has(key),
    trim: () => readFromDisk(id),
  };
};

export const existsMMKV = (id: string) => files.has(id);
export const deleteMMKV = (id: string) => files.delete(id);
export const isStoredInTheClear = (value: unknown) =>
  [...files.values()].some(({ key, values }) => !key && [...values.values()].includes(value));
