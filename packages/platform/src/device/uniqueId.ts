import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { readSystemId } from './systemId';

const store = openKeyValueStore('device');
const KEY = 'uniqueId';

export const readStoredUniqueId = (): string | undefined => store.get(KEY);

/** The device's identifier as it was first read: a backup carries it to the next phone. */
export const getUniqueId = async (): Promise<string> => readStoredUniqueId() ?? syncUniqueId();

/** Reads the identifier anew from the system, and keeps that one. */
export const syncUniqueId = async (): Promise<string> => {
  const id = await readSystemId(readStoredUniqueId());
  store.set(KEY, id);
  return id;
};
