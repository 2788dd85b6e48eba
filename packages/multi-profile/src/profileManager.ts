import { EctLogger, buildLogout } from '@zq/authentication';
import {
  RequestServiceBase,
  ServiceBuilder,
  clearSessionCookies,
  isSessionCookie,
  storage,
  takeBackFromBank,
} from '@zq/core';
import { cookies, crashlytics } from '@zq/platform';
import { getProfileLabelForAppType } from './getProfileLabelForAppType';
import {
  beginSwitch,
  deleteProfile,
  endSwitch,
  getAllSerializedProfiles,
  getIdList,
  getLastUsedProfile,
  getLastUsedSerializedProfile,
  getNewProfileId,
  getProfile,
  isSwitchUnderWay,
  saveLastUsedProfileId,
  saveProfile,
  saveSerializedProfile,
  type Profile,
  type SerializedProfile,
} from './profileStorage';

/** The out-of-band SDK keeps profiles of its own, found by the "seaId" of the customer. */
type OobProfiles = {
  invalidateCache: () => void;
  setCurrentProfile: (seaId: string) => Promise<unknown>;
};
type UserKey = Parameters<typeof storage.User.getItem>[0];

const LOGOUT_PATIENCE_MS = 2_000;

const firstProfile: Profile = { localId: '0', label: `${getProfileLabelForAppType()} 1` };

let currentProfile: Profile | null = null;
let oobProfiles: OobProfiles | undefined;
let forgetCustomer = (): void => {};
let lastTurn: Promise<unknown> = Promise.resolve();

/** The profile that was switched to since the program started. */
export const getCurrentProfile = (): Profile | null => currentProfile;
export const resetCurrentProfile = (): void => {
  currentProfile = null;
};

/**
 * Whoever signs in does so in the profile that was last in use, also when they had left the list of profiles without a
 * choice.
 */
export const resumeLastUsedProfile = (): void => {
  // In the middle of a switch nobody is in place.
  if (!isSwitchUnderWay()) {
    currentProfile = getLastUsedProfile() ?? currentProfile;
  }
};

/** The application hands over the SDK that has to follow each switch. */
export const registerOobProfiles = (profiles: OobProfiles): void => {
  oobProfiles = profiles;
};

/** The application hands over what empties it of a customer who makes way for another one. */
export const registerForgetCustomer = (forget: () => void): void => {
  forgetCustomer = forget;
};

/**
 * Whatever changes the profiles moves or reads the one user store and the site's cookies. It waits for the changes
 * that were asked for before it, and must read nothing until its turn has come.
 */
const inTurn = <Result>(change: () => Promise<Result>): Promise<Result> => {
  const turn = lastTurn.then(change);
  lastTurn = turn.catch(() => {});
  return turn;
};

/** However the changes under way end: until then nobody is in place for whom anything could be opened. */
export const untilProfilesSettled = async (): Promise<void> => {
  await lastTurn;
};

export const getProfileCount = (): number => getIdList().length;

/**
 * On a device without profiles the customer of now becomes the first one; also when that was broken off before, on a
 * full phone say: whoever is added would otherwise get what is theirs.
 */
export const setupProfiles = (siteBaseUrl: string): Promise<void> =>
  inTurn(async () => {
    const hasOthers = getIdList().some((id) => id !== firstProfile.localId);
    if (!hasOthers && !getLastUsedProfile()) {
      await saveProfile(firstProfile, siteBaseUrl);
      saveLastUsedProfileId(firstProfile.localId);
    }
  });

/** A new profile, which is stored once it is switched to. */
export const createProfile = (label: string): Profile => ({ localId: getNewProfileId(), label });

/** Puts the customer of another profile in the place of the present one, who is saved and signed out. */
export const switchToProfile = <Chosen extends Profile>(
  profile: Chosen,
  siteBaseUrl: string,
): Promise<Chosen | SerializedProfile> => inTurn(() => changeProfile(profile, siteBaseUrl));

/** For whoever has the turn already. */
const changeProfile = async <Chosen extends Profile>(
  profile: Chosen,
  siteBaseUrl: string,
): Promise<Chosen | SerializedProfile> => {
  // Also whoever is in use already begins anew.
  await takeBackFromBank();
  if (getLastUsedProfile()?.localId === profile.localId && !isSwitchUnderWay()) {
    currentProfile = profile;
    return profile;
  }
  RequestServiceBase.abortAll();
  const logout = signOutAtBank(siteBaseUrl);
  try {
    await leaveLastUsed(siteBaseUrl);
  } finally {
    await logout;
    // A late answer would delete the session cookie when that is the next customer's.
    RequestServiceBase.abortAll();
  }
  forgetCustomer();
  return load(profile, siteBaseUrl);
};

/** The next customer does not wait long for a slow bank. */
const signOutAtBank = async (siteBaseUrl: string): Promise<void> => {
  if (storage.User.getItem('authToken')) {
    let limit: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise((resolve) => {
      limit = setTimeout(resolve, LOGOUT_PATIENCE_MS);
    });
    await Promise.race([buildLogout(new ServiceBuilder(siteBaseUrl))(), tooLate]);
    clearTimeout(limit);
  }
};

const leaveLastUsed = async (siteBaseUrl: string): Promise<void> => {
  const profile = await getLastUsedSerializedProfile(siteBaseUrl);
  if (profile) {
    saveSerializedProfile({ ...profile, cookies: withoutSession(profile.cookies) });
  }
  const hasLeftovers = isSwitchUnderWay();
  beginSwitch();
  if (profile || hasLeftovers) {
    await clearSessionCookies(siteBaseUrl);
    storage.User.clearAll();
    await cookies.clear();
    oobProfiles?.invalidateCache();
  }
};

/** Whoever comes back signs in again, also when the bank never heard that they had left. */
const withoutSession = (kept: SerializedProfile['cookies']): SerializedProfile['cookies'] =>
  Object.fromEntries(Object.entries(kept).filter(([name]) => !isSessionCookie(name)));

const load = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  const stored = getProfile(profile.localId) ?? (await saveProfile(profile, siteBaseUrl));
  saveLastUsedProfileId(profile.localId);
  for (const cookie of Object.values(stored.cookies)) {
    const address = cookie.domain ? `https://${cookie.domain.replace(/^\./, '')}` : siteBaseUrl;
    await cookies.write(address, cookie);
  }
  storage.User.hydrate(stored.serializedUserStorage);
  endSwitch();
  currentProfile = stored;
  const seaId = storage.User.getItem('seaId');
  if (seaId) {
    // The customer is in place, also when the SDK is out of order.
    await oobProfiles
      ?.setCurrentProfile(seaId)
      .catch((error: Error) => crashlytics.recordError(error, 'profileManager#setCurrentProfile'));
  }
  return stored;
};

/** Gives the stored profile the label of this record. */
export const updateProfileLabel = ({ localId, label }: Profile, siteBaseUrl: string): Promise<void> =>
  inTurn(async () => {
    for (const stored of getAllSerializedProfiles().filter((known) => known.localId === localId)) {
      const renamed = { ...stored, label };
      // After a switch that was broken off, what the application holds is not the current customer's.
      if (currentProfile?.localId === localId && !isSwitchUnderWay()) {
        currentProfile = await saveProfile(renamed, siteBaseUrl);
      } else {
        saveSerializedProfile(renamed);
      }
    }
  });

export const getAllProfiles = async (siteBaseUrl: string): Promise<SerializedProfile[]> => {
  const lastUsed = await getLastUsedSerializedProfile(siteBaseUrl);
  return getAllSerializedProfiles().map((stored) =>
    lastUsed?.localId === stored.localId ? lastUsed : stored,
  );
};

/**
 * The profile of the customer whose user store holds this value, for a push that names its customer. One that names
 * nobody would find whoever has no such value.
 */
export const getProfileForClientNotificationID = async (
  value: string | undefined,
  key: UserKey,
): Promise<Profile | null> => {
  if (!value) {
    return null;
  }
  if (storage.User.getItem(key) === value) {
    return currentProfile;
  }
  return getAllSerializedProfiles().find((stored) => readUserStorage(stored)[key] === value) ?? null;
};

export const getProfileBySeaId = (seaId: string | undefined): Promise<Profile | null> =>
  getProfileForClientNotificationID(seaId, 'seaId');

/** Deletes a profile; when that leaves none in use, another one takes its place first. */
export const deleteProfileFromStorage = (profile: Profile, siteBaseUrl: string): Promise<void> =>
  inTurn(async () => {
    const [next] = (await getAllProfiles(siteBaseUrl)).filter(({ localId }) => localId !== profile.localId);
    if (!currentProfile || currentProfile.localId === profile.localId) {
      if (next) {
        await changeProfile(next, siteBaseUrl);
      } else {
        resetCurrentProfile();
      }
    }
    await deleteProfile(profile.localId);
    storage.Global.setItem('shouldEnrollUsersPush', true);
  });

/** Removes a value of every customer on the device. */
export const deleteUserStorageItemForAllProfile = (key: UserKey): Promise<void> =>
  inTurn(async () => {
    storage.User.removeItem(key);
    getIdList().forEach((id) => removeStoredValue(id, key));
  });

const removeStoredValue = (id: string, key: UserKey): void => {
  try {
    const stored = getProfile(id);
    if (stored) {
      const { [key]: _removed, ...kept } = readUserStorage(stored);
      saveSerializedProfile({ ...stored, serializedUserStorage: JSON.stringify(kept) });
    }
  } catch (error) {
    void EctLogger.error('deleteUserStorageItemForAllProfile> could not save updated profile', {
      errorMessage: (error as Error).message,
    });
  }
};

const readUserStorage = ({ serializedUserStorage }: SerializedProfile) =>
  JSON.parse(serializedUserStorage) as Partial<Record<UserKey, unknown>>;
