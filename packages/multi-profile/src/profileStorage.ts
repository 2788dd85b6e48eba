import { parseJson, readSettledCookies, storage } from '@zq/core';
import { openProtectedKeyValueStore, type Cookie } from '@zq/platform';
import { getProfileLabelForAppType } from './getProfileLabelForAppType';

/** Customer who uses the application on this device. */
export type Profile = { localId: string; label: string };

/** Profile with all data that the application and the bank's site store for its customer. */
export type SerializedProfile = Profile & {
  serializedUserStorage: string;
  cookies: Record<string, Cookie>;
};

export type StorageEvent = 'save_profile' | 'delete_profile';
type StorageListener = (localId: string) => void;

const store = openProtectedKeyValueStore('profile-storage');
const ID_LIST = 'idList';
const LAST_USED = 'lastUsedProfileId';
/** Key that exists during a switch. The data of the application then belongs to neither profile. */
const SWITCH_UNDER_WAY = 'switchUnderWay';
const RECORD = 'profile_';
const recordKey = (id: string) => RECORD + id;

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

/**
 * Returns the identifiers of the profiles, in the order in which they were first saved. If the list can't be
 * read, the stored records replace it. Otherwise, a new profile would overwrite an old one.
 */
export const getIdList = (): string[] => {
  const ids = parseJson(store.get(ID_LIST) ?? '[]');
  return Array.isArray(ids) ? (ids as string[]) : findStoredIds();
};

const findStoredIds = (): string[] =>
  store
    .keys()
    .filter((key) => key.startsWith(RECORD))
    .map((key) => key.slice(RECORD.length))
    .toSorted((one, other) => Number(one) - Number(other));

const saveIdList = (ids: string[]) => store.set(ID_LIST, JSON.stringify(ids));

export const getNewProfileId = (): string => String(Math.max(0, ...getIdList().map(Number)) + 1);

/**
 * Returns the record of a profile, or null if there is no such profile. Damaged parts of a record count as
 * empty: the profile keeps its place in the list, and its customer signs in there.
 */
export const getProfile = (id: string): SerializedProfile | null => {
  if (!getIdList().includes(id)) {
    return null;
  }
  const { label, serializedUserStorage, cookies, ...others } = readRecord(store.get(recordKey(id)));
  return {
    ...others,
    localId: id,
    label: typeof label === 'string' ? label : `${getProfileLabelForAppType()} ${Number(id) + 1}`,
    serializedUserStorage: JSON.stringify(readRecord(serializedUserStorage)),
    cookies: isRecord(cookies) ? (cookies as SerializedProfile['cookies']) : {},
  };
};

const readRecord = (text: unknown): Record<string, unknown> => {
  const value = parseJson(String(text));
  return isRecord(value) ? value : {};
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

export const getAllSerializedProfiles = (): SerializedProfile[] =>
  getIdList().flatMap((id) => getProfile(id) ?? []);

const saveRecord = (profile: SerializedProfile) =>
  store.set(recordKey(profile.localId), JSON.stringify(profile));

/** Stores the record of a profile, but doesn't add the profile to the list. */
export const saveSerializedProfile = (profile: SerializedProfile): void => {
  saveRecord(profile);
  announce('save_profile', profile.localId);
};

/** Saves a profile with the current data of the application. */
export const saveProfile = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  const serialized = await withLiveState(profile, siteBaseUrl);
  // Saves the record before the list. A full phone may refuse the record, and the list would then have a
  // profile without one.
  saveRecord(serialized);
  const ids = getIdList();
  if (!ids.includes(profile.localId)) {
    saveIdList([...ids, profile.localId]);
  }
  announce('save_profile', profile.localId);
  return serialized;
};

/** Returns a stored profile with the current data of the application. Saves nothing. */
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

/** Returns the last used profile as it was last saved. */
export const getLastUsedProfile = (): SerializedProfile | null => {
  const id = getLastUsedSerializedProfileId();
  return id === undefined ? null : getProfile(id);
};

/**
 * Returns the last used profile with the current data of the application. During a switch, returns it as last
 * saved.
 */
export const getLastUsedSerializedProfile = async (
  siteBaseUrl: string,
): Promise<SerializedProfile | null> => {
  const id = getLastUsedSerializedProfileId();
  return id === undefined || isSwitchUnderWay() ? getLastUsedProfile() : getUpToDateProfile(id, siteBaseUrl);
};

/** True during a switch. Stays true after a restart if the application was closed in the middle of one. */
export const isSwitchUnderWay = (): boolean => store.get(SWITCH_UNDER_WAY) !== undefined;
export const beginSwitch = (): void => store.set(SWITCH_UNDER_WAY, 'true');
export const endSwitch = (): void => store.remove(SWITCH_UNDER_WAY);

export const clearAllStorage = (): void => store.clear();

/**
 * Encrypts profiles that an earlier version stored in the clear, because they contain the customers' tokens.
 */
export const protectProfiles = (): Promise<void> => store.protect();

const withLiveState = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  // Read before the cookies. While these are read, a switch could bring another customer's data.
  const serializedUserStorage = storage.User.serialize();
  const found = await readSettledCookies(siteBaseUrl);
  return {
    ...profile,
    serializedUserStorage,
    cookies: Object.fromEntries(found.map((cookie) => [cookie.name, cookie])),
  };
};
