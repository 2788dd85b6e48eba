import { AppState } from 'react-native';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { crashlytics } from '../crash-reports/crashlytics';
import { recordOnce } from '../crash-reports/recordOnce';
import { confirmStorageKey, createStorageKey, readStorageKey } from './storageKey';
import type { KeyValueStore, ProtectedKeyValueStore } from './types';

export const openKeyValueStore = (id: string): KeyValueStore => {
  let opened: MMKV | undefined;
  return accessTo(() => (opened ??= createMMKV({ id })));
};

/**
 * True if the phone refused its stores when a customer signed in. What they store then only lasts until the program
 * ends. If a store opened again, their data would mix with that of the customer who is stored there.
 */
let areClosed = false;

/**
 * Opens a store whose file is encrypted. The key is in the system's key store. On a phone that hasn't been
 * unlocked since its start, the key can't be read, and some phones refuse it for good. Every access then throws,
 * and the next one tries again.
 */
export const openProtectedKeyValueStore = (id: string): ProtectedKeyValueStore => {
  let plain: MMKV | undefined;
  let encrypted: MMKV | undefined;
  const open = () => {
    if (areClosed) {
      throw new Error('The protected stores are closed until the next start');
    }
    if (!encrypted && stateOfPlainFile(id) === 'counts') {
      return (plain ??= createMMKV({ id }));
    }
    try {
      return (encrypted ??= openEncrypted(id));
    } catch (error) {
      // In the background, the phone may only be locked.
      if (AppState.currentState === 'active') {
        recordOnce(`The key of ${encryptedId(id)} is refused`, 'keyValueStore#open', error);
      }
      throw error;
    }
  };
  const access = accessTo(open);
  return {
    ...access,
    // Reading doesn't create a store. Most devices never write some of their stores, so the start needs no
    // keys for them.
    get: (key) => (encrypted || existsMMKV(encryptedId(id)) || existsMMKV(id) ? access.get(key) : undefined),
    protect: async () => {
      const state = stateOfPlainFile(id);
      if (state === 'counts') {
        plain = open();
        const copy = openEncrypted(id);
        await confirmStorageKey(id);
        replacePlainFile(id, plain, copy);
        encrypted = copy;
        // Alone, this only marks the file as empty: the customer's tokens would stay readable in it.
        plain.clearAll();
        overfill(plain);
        plain.clearAll();
      } else if (state === 'gone') {
        // If the bank goes back to the earlier application, that one creates the file again. The new file counts.
        // Right after the deletion would be too soon: if the battery ended then, the emptied file could be back.
        forgetReplaced(id);
      } else if (!plain) {
        // An earlier start replaced this file. The library can't delete a file that is open.
        deleteMMKV(id);
      }
    },
    closeIfRefused: () => {
      try {
        open();
      } catch {
        areClosed = true;
      }
    },
  };
};

const ENCRYPTION = 'AES-256';

const accessTo = (open: () => MMKV): KeyValueStore => ({
  get: (key) => open().getString(key),
  set: (key, value) => open().set(key, value),
  remove: (key) => {
    open().remove(key);
  },
  keys: () => open().getAllKeys(),
  clear: () => open().clearAll(),
});

const encryptedId = (id: string) => `${id}-encrypted`;

/**
 * List of the stores whose plain file, from an earlier version, is outdated: the encrypted file has the whole
 * content. Until a store is in this list, the plain file counts. So nothing is lost if the phone is full, or if
 * the program ends before everything is copied.
 */
let replaced: MMKV | undefined;
const REPLACED_STORES = 'replaced-stores';
const replacedStores = () => (replaced ??= createMMKV({ id: REPLACED_STORES }));
const forgetReplaced = (id: string) => existsMMKV(REPLACED_STORES) && replacedStores().remove(id);

/** Returns the state of the plain file that an earlier version has written, or perhaps never has. */
const stateOfPlainFile = (id: string): 'counts' | 'outdated' | 'gone' => {
  if (!existsMMKV(id)) {
    return 'gone';
  }
  return replacedStores().contains(id) ? 'outdated' : 'counts';
};

/** Copies a plain store into its encrypted file. Throws if the disk doesn't have all of it afterwards. */
const replacePlainFile = (id: string, plain: MMKV, encrypted: MMKV): void => {
  // An earlier attempt may have left a part of the content.
  encrypted.clearAll();
  const values = plain.getAllKeys().map((key) => ({ key, value: plain.getString(key) }));
  for (const { key, value } of values) {
    if (value !== undefined) {
      encrypted.set(key, value);
    }
  }
  confirm(encrypted, () => values.every(({ key, value }) => encrypted.getString(key) === value));
  replacedStores().set(id, true);
  confirm(replacedStores(), () => replacedStores().contains(id));
};

/**
 * Makes the library write a store to the disk and read it again, and throws if the content isn't there. Each
 * store has a second file with its checksum. On a full phone, the library reports success without that file,
 * and drops the content at the next start.
 */
const confirm = (store: MMKV, hasContent: () => boolean): void => {
  // The library waits for the disk only if there is something to trim. Otherwise, a phone whose battery ends
  // could have emptied the old store, but not yet written this one.
  overfill(store);
  store.trim();
  if (!hasContent()) {
    throw new Error('The phone has no room for an encrypted store');
  }
};

/** Makes the file of a store larger than the smallest one of any phone, which has up to 16 KB. */
const overfill = (store: MMKV): void => {
  store.set('filler', ' '.repeat(16_384));
  store.remove('filler');
};

const openEncrypted = (id: string): MMKV => {
  const file = encryptedId(id);
  const key = readStorageKey(id);
  if (!key && existsMMKV(file)) {
    // This is normal after a restore on another phone. Otherwise, the customer has lost what was stored.
    crashlytics.recordError(new Error(`The key of ${file} is lost`), 'keyValueStore#openEncrypted');
    deleteMMKV(file);
  }
  return createMMKV({
    id: file,
    encryptionKey: key ?? createStorageKey(id),
    encryptionType: ENCRYPTION,
  });
};
