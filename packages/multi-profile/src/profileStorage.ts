import { readSettledCookies, storage } from '@zq/core';
import { openProtectedKeyValueStore, type Cookie } from '@zq/platform';

/** One of the customers who use the application on this device. */
export type Profile = { localId: string; label: string };

/** A profile with all that the application and the bank's site keep of its customer. */
export type SerializedProfile = Profile & {
  serializedUserStorage: string;
  cookies: Record<string, Cookie>;
};

export type StorageEvent = 'save_profile' | 'delete_profile';
type StorageListener = (localId: string) => void;

const store = openProtectedKeyValueStore('profile-storage');
const ID_LIST = 'idList';
const LAST_USED = 'lastUsedProfileId';
/** Stands while one profile makes way for another: what the application holds then is neither's. */
const SWITCH_UNDER_WAY = 'switchUnderWay';
const recordKey = (id: string) => `profile_${id}`;

const listeners: Record<StorageEvent, Set<StorageListener>> = {
  save_profile: new Set(),
  delete_profile: new Set(),
};

export const addStorageListener = (event: StorageEvent, listener: StorageListener) => {
  const subscription: StorageListener = (localId) => listener(localId);
  listeners[event].add(subscription);
  return { remove: () => void listeners[event].delete(subscription) };
};

const announce = (event: StorageEvent, localId: string) =>
  listeners[event].forEach((listener) => listener(localId));

/** In the order in which the profiles were first saved. */
export const getIdList = (): string[] => JSON.parse(store.get(ID_LIST) ?? '[]') as string[];
const saveIdList = (ids: string[]) => store.set(ID_LIST, JSON.stringify(ids));

export const getNewProfileId = (): string => String(Math.max(0, ...getIdList().map(Number)) + 1);

export const getProfile = (id: string): SerializedProfile | null =>
  JSON.parse(store.get(recordKey(id)) ?? 'null') as SerializedProfile | null;

export const getAllSerializedProfiles = (): SerializedProfile[] =>
  getIdList().flatMap((id) => getProfile(id) ?? []);

/** Writes the record alone: a profile that is not listed stays so. */
export const saveSerializedProfile = (profile: SerializedProfile): void => {
  store.set(recordKey(profile.localId), JSON.stringify(profile));
  announce('save_profile', profile.localId);
};

/** Saves a profile with what the application holds now. */
export const saveProfile = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  // May fail, and must not leave a profile behind that is listed but has no record.
  const serialized = await withLiveState(profile, siteBaseUrl);
  const ids = getIdList();
  if (!ids.includes(profile.localId)) {
    saveIdList([...ids, profile.localId]);
  }
  saveSerializedProfile(serialized);
  return serialized;
};

/** The stored profile with what the application holds now, unsaved. */
export const getUpToDateProfile = async (
  id: string,
  siteBaseUrl: string,
): Promise<SerializedProfile | null> => {
  const stored = getProfile(id);
  return stored && withLiveState(stored, siteBaseUrl);
};

export const deleteProfile = async (id: string): Promise<void> => {
  const ids = getIdList();
  saveIdList(ids.filter((_, index) => index !== ids.indexOf(id)));
  store.remove(recordKey(id));
  announce('delete_profile', id);
};

export const saveLastUsedProfileId = (id: string): void => store.set(LAST_USED, id);
export const getLastUsedSerializedProfileId = (): string | undefined => store.get(LAST_USED);

/** The last used profile as it was last saved. */
export const getLastUsedProfile = (): SerializedProfile | null => {
  const id = getLastUsedSerializedProfileId();
  return id === undefined ? null : getProfile(id);
};

/** The last used profile as it is now: what the application holds belongs to it. */
export const getLastUsedSerializedProfile = async (
  siteBaseUrl: string,
): Promise<SerializedProfile | null> => {
  const id = getLastUsedSerializedProfileId();
  return id === undefined || isSwitchUnderWay() ? getLastUsedProfile() : getUpToDateProfile(id, siteBaseUrl);
};

/** Still true at a start after the application was ended in the middle of a switch. */
export const isSwitchUnderWay = (): boolean => store.get(SWITCH_UNDER_WAY) !== undefined;
export const beginSwitch = (): void => store.set(SWITCH_UNDER_WAY, 'true');
export const endSwitch = (): void => store.remove(SWITCH_UNDER_WAY);

export const clearAllStorage = (): void => store.clear();

/** Encrypts profiles that an earlier build stored in the clear: they hold their customers' tokens. */
export const protectProfiles = (): void => store.protect();

const withLiveState = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  // Taken first: by the time the cookies are read, a switch may have brought somebody else.
  const serializedUserStorage = storage.User.serialize();
  const found = await readSettledCookies(siteBaseUrl);
  return {
    ...profile,
    serializedUserStorage,
    cookies: Object.fromEntries(found.map((cookie) => [cookie.name, cookie])),
  };
};
