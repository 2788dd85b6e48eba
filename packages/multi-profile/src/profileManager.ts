import { EctLogger, buildLogout } from '@zq/authentication';
import {
  RequestServiceBase,
  ServiceBuilder,
  clearSessionCookies,
  createTurns,
  isSessionCookie,
  storage,
  takeBackFromBank,
} from '@zq/core';
import { biometrics, cookies, crashlytics, engagement, inTime } from '@zq/platform';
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

/** Functions of the OOB SDK, which has its own profile for each customer. `seaId` identifies it. */
type OobProfiles = {
  invalidateCache: () => void;
  setCurrentProfile: (seaId: string) => Promise<unknown>;
};
type UserKey = Parameters<typeof storage.User.getItem>[0];

/** Milliseconds for which a customer waits for the former one's sign-out, and for the OOB SDK. */
const PATIENCE_MS = 2_000;

const firstProfile: Profile = { localId: '0', label: `${getProfileLabelForAppType()} 1` };

let currentProfile: Profile | null = null;
let oobProfiles: OobProfiles | undefined;
let forgetCustomer = (): void => {};

/** Returns the current profile, or null if none has been chosen since the program started. */
export const getCurrentProfile = (): Profile | null => currentProfile;
export const resetCurrentProfile = (): void => {
  currentProfile = null;
};

/**
 * Makes the last used profile the current one. Runs after a sign-in, because the customer may have left the
 * list of profiles without choosing one.
 */
export const resumeLastUsedProfile = (): void => {
  // During a switch, the data of the application belongs to no profile. If the phone refuses to read the profiles,
  // their number is 0.
  if (getProfileCount() > 0 && !isSwitchUnderWay()) {
    currentProfile = getLastUsedProfile() ?? currentProfile;
  }
};

/** Registers the OOB SDK, whose profile must change with each switch. */
export const registerOobProfiles = (profiles: OobProfiles): void => {
  oobProfiles = profiles;
};

/**
 * Registers the function that clears the application's data during a switch, before the next customer's data
 * arrives.
 */
export const registerForgetCustomer = (forget: () => void): void => {
  forgetCustomer = forget;
};

/**
 * Runs a change of the profiles after all earlier ones, because they share one user store and the site's
 * cookies. Read them only inside the change. Before its turn, they may still belong to another customer.
 */
const inTurn = createTurns();

/**
 * Waits for the changes under way, even if they fail. Until then, there is no customer for whom a screen
 * could open.
 */
export const untilProfilesSettled = (): Promise<void> => inTurn(async () => {});

/**
 * Returns the number of profiles, or 0 while the phone refuses the key that encrypts them. The customer can use
 * the application without them, and they stay stored.
 */
export const getProfileCount = (): number => {
  try {
    return getIdList().length;
  } catch {
    return 0;
  }
};

/**
 * Saves the current customer as the first profile, if the device has none yet. Tries again if this has failed
 * before, for example because the phone was full. Otherwise, the next profile would get this customer's data.
 */
export const setupProfiles = (siteBaseUrl: string): Promise<void> =>
  inTurn(async () => {
    const hasOthers = getIdList().some((id) => id !== firstProfile.localId);
    if (!hasOthers && !getLastUsedProfile()) {
      await saveProfile(firstProfile, siteBaseUrl);
      saveLastUsedProfileId(firstProfile.localId);
    }
  });

/** Returns a new profile. It is stored when the customer switches to it. */
export const createProfile = (label: string): Profile => ({ localId: getNewProfileId(), label });

/**
 * Switches to another profile. Before that, the data of the current one is saved and its customer signed out.
 */
export const switchToProfile = <Chosen extends Profile>(
  profile: Chosen,
  siteBaseUrl: string,
): Promise<Chosen | SerializedProfile> => inTurn(() => changeProfile(profile, siteBaseUrl));

/** Does the work of `switchToProfile`. Must run inside `inTurn`. */
const changeProfile = async <Chosen extends Profile>(
  profile: Chosen,
  siteBaseUrl: string,
): Promise<Chosen | SerializedProfile> => {
  // Cancels the approvals that wait for the customer. This is needed even if the profile stays the same,
  // because the application then starts again.
  await takeBackFromBank();
  if (getLastUsedProfile()?.localId === profile.localId && !isSwitchUnderWay()) {
    currentProfile = profile;
    return profile;
  }
  RequestServiceBase.abortAll({ isUnheardToo: true });
  const logout = signOutAtBank(siteBaseUrl);
  try {
    await leaveLastUsed(siteBaseUrl);
  } finally {
    await logout;
    // Drops the sign-out if it is still under way. Its late answer would delete the next customer's session
    // cookie.
    RequestServiceBase.abortAll({ isUnheardToo: true });
  }
  forgetCustomer();
  return load(profile, siteBaseUrl);
};

/** Ends the session at the bank. A slow bank doesn't hold up the next customer. */
const signOutAtBank = async (siteBaseUrl: string): Promise<void> => {
  if (storage.User.getItem('authToken')) {
    const logout = buildLogout(new ServiceBuilder(siteBaseUrl))();
    await inTime(logout, PATIENCE_MS, 'The sign-out').catch(() => {});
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

/**
 * Removes the session cookies. A returning customer must then sign in again, even if the bank hasn't ended
 * the session.
 */
const withoutSession = (kept: SerializedProfile['cookies']): SerializedProfile['cookies'] =>
  Object.fromEntries(Object.entries(kept).filter(([name]) => !isSessionCookie(name)));

const load = async (profile: Profile, siteBaseUrl: string): Promise<SerializedProfile> => {
  const stored = getProfile(profile.localId) ?? (await saveProfile(profile, siteBaseUrl));
  saveLastUsedProfileId(profile.localId);
  for (const cookie of Object.values(stored.cookies)) {
    // A cookie may be damaged, or the phone's cookie store may refuse it. The customer gets in without it.
    try {
      const address = cookie.domain ? `https://${cookie.domain.replace(/^\./, '')}` : siteBaseUrl;
      await cookies.write(address, cookie);
    } catch (error) {
      crashlytics.recordError(error, 'profileManager#load');
    }
  }
  storage.User.hydrate(stored.serializedUserStorage);
  endSwitch();
  currentProfile = stored;
  const seaId = storage.User.getItem('seaId');
  if (seaId && oobProfiles) {
    // The switch succeeds even if the SDK fails or is slow. Later calls of the SDK wait for its change.
    await inTime(oobProfiles.setCurrentProfile(seaId), PATIENCE_MS, 'The change of the OOB profile').catch(
      (error: Error) => crashlytics.recordError(error, 'profileManager#setCurrentProfile'),
    );
  }
  return stored;
};

/** Stores a new label for a profile. */
export const updateProfileLabel = ({ localId, label }: Profile, siteBaseUrl: string): Promise<void> =>
  inTurn(async () => {
    for (const stored of getAllSerializedProfiles().filter((known) => known.localId === localId)) {
      const renamed = { ...stored, label };
      // After a failed switch, the data of the application isn't that of the current profile, so it must not
      // be saved there.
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
 * Returns the profile whose user store has this value, for a push that names its customer. Returns null if the
 * push names nobody, because the search would find a profile that has no value either. While the phone refuses to
 * read the profiles, the result is null, too.
 */
export const getProfileForClientNotificationID = async (
  value: string | undefined,
  key: UserKey,
): Promise<Profile | null> => {
  if (!value || getProfileCount() === 0) {
    return null;
  }
  if (storage.User.getItem(key) === value) {
    return currentProfile;
  }
  return getAllSerializedProfiles().find((stored) => readUserStorage(stored)[key] === value) ?? null;
};

export const getProfileBySeaId = (seaId: string | undefined): Promise<Profile | null> =>
  getProfileForClientNotificationID(seaId, 'seaId');

/**
 * Deletes a profile. Unless another profile is in use, switches to one of the others first. The data of the
 * last profile stay, and so does its key for biometrics.
 */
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
    const deleted = next && getProfile(profile.localId);
    await deleteProfile(profile.localId);
    if (deleted) {
      forgetOutsideStorage(deleted);
    }
    storage.Global.setItem('shouldEnrollUsersPush', true);
  });

/** Deletes a customer's key for biometrics, and ends the vendor's messages to them on this device. */
const forgetOutsideStorage = (deleted: SerializedProfile): void => {
  const { idProfileBio } = readUserStorage(deleted);
  if (typeof idProfileBio === 'string') {
    biometrics
      .deleteTokenByProfileId(idProfileBio)
      .catch((error: Error) => crashlytics.recordError(error, 'profileManager#forgetOutsideStorage'));
  }
  // The vendor writes to one customer of each device: the last one that we have named.
  engagement.saveUser({ identifier: storage.User.getItem('idStat') });
};

/** Removes a value from the user store of every customer on the device. */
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
