import type { Configuration } from 'react-native-mmkv';

type Values = Map<string, unknown>;
type File = {
  key?: string;
  values: Values;
  /** Content for which the library has waited until the disk had it. The system writes the rest later. */
  written?: Values;
  /** Values that are still readable in the file, although the store has been emptied. */
  remains?: Values;
  /** True if the file has more than the smallest size, so that it can be trimmed. */
  isLarge?: boolean;
};

/** Disk of the device. A file that is opened with the wrong key loses its content, as on a phone. */
const files = new Map<string, File>();

/** Smallest size of a file, on the phones where it is largest. */
const LARGEST_PAGE = 16_384;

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

/** Waits until the system has written everything to the disk. */
export const waitForDisk = (): void =>
  files.forEach((file) => {
    file.written = new Map(file.values);
  });

/** Ends the program with the phone's battery, before the system writes anything more. */
export const cutPower = (): void =>
  [...files].forEach(([id, file]) =>
    file.written ? files.set(id, { key: file.key, values: file.written }) : files.delete(id),
  );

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
      if (String(value).length >= LARGEST_PAGE) {
        file.isLarge = true;
        file.remains = undefined;
      }
    },
    remove: (key: string) => file.values.delete(key),
    clearAll: () => {
      change();
      file.remains = new Map(file.values);
      file.values.clear();
      file.written = new Map();
    },
    getAllKeys: () => [...file.values.keys()],
    contains: (key: string) => file.values.has(key),
    trim: () => {
      if (file.isLarge) {
        file.written = new Map(file.values);
        file.isLarge = false;
      }
      readFromDisk(id);
    },
  };
};

export const existsMMKV = (id: string) => files.has(id);
export const deleteMMKV = (id: string) => files.delete(id);
export const isStoredInTheClear = (value: unknown) =>
  [...files.values()].some(
    ({ key, values, remains = new Map() }) =>
      !key && [...values.values(), ...remains.values()].includes(value),
  );
