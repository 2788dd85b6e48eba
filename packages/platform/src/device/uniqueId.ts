import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { readSystemId } from './systemId';

const store = openKeyValueStore('device');
const KEY = 'uniqueId';

/** Every sign-in names the device: one without room to store its identifier has it until the program ends. */
let latest: string | undefined;

export const readStoredUniqueId = (): string | undefined => store.get(KEY) ?? latest;

/** The device's identifier as it was first read: a backup carries it to the next phone. */
export const getUniqueId = async (): Promise<string> => readStoredUniqueId() ?? syncUniqueId();

/** Reads the identifier anew from the system, and keeps that one. */
export const syncUniqueId = async (): Promise<string> => {
  const id = await readSystemId(readStoredUniqueId());
  latest = id;
  try {
    store.set(KEY, id);
  } catch {
    // Its storage is full.
  }
  return id;
};
