import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { readSystemId } from './systemId';

const store = openKeyValueStore('device');
const KEY = 'uniqueId';

/**
 * Latest identifier. Every sign-in needs one, so a device without free storage keeps it here until the
 * program ends.
 */
let latest: string | undefined;

export const readStoredUniqueId = (): string | undefined => store.get(KEY) ?? latest;

/** Returns the identifier of the device as it was first read. A backup carries it over to the next phone. */
export const getUniqueId = async (): Promise<string> => readStoredUniqueId() ?? syncUniqueId();

/** Reads the identifier from the system again, and stores it. */
export const syncUniqueId = async (): Promise<string> => {
  const id = await readSystemId(readStoredUniqueId());
  latest = id;
  try {
    store.set(KEY, id);
  } catch {
    // The storage is full.
  }
  return id;
};
