import { storage, useSDKContext } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getAllProfiles, getCurrentProfile, getProfileCount } from './profileManager';
import {
  addStorageListener,
  getAllSerializedProfiles,
  getLastUsedProfile,
  getLastUsedSerializedProfile,
  type Profile,
  type SerializedProfile,
} from './profileStorage';

/**
 * Returns the result of `read`, or "loading" until it is there. Reads again whenever a profile is saved or
 * deleted.
 */
const useStoredProfiles = <Value>(
  read: () => Value | Promise<Value>,
  readAtOnce: () => Value | 'loading' = () => 'loading',
): Value | 'loading' => {
  const [value, setValue] = useState(readAtOnce);
  useEffect(() => {
    let newest: object | null = null;
    const refresh = async () => {
      const reading = {};
      newest = reading;
      try {
        const answer = await read();
        if (reading === newest) {
          setValue(answer);
        }
      } catch (error) {
        crashlytics.recordError(error, 'useStoredProfiles#refresh');
      }
    };
    const subscriptions = [
      addStorageListener('save_profile', refresh),
      addStorageListener('delete_profile', refresh),
    ];
    void refresh();
    return () => {
      newest = null;
      subscriptions.forEach((subscription) => subscription.remove());
    };
  }, [read]);
  return value;
};

/** Returns the stored profiles if the cookies of the device can't be read. */
const readInstead =
  <Value>(readStored: () => Value) =>
  (error: Error): Value => {
    crashlytics.recordError(error, 'useStoredProfiles#readInstead');
    return readStored();
  };

/**
 * Returns the number of profiles. It is known at the first render, because customers would otherwise see a
 * header change.
 */
export const useProfileCount = (): number | 'loading' => useStoredProfiles(getProfileCount, getProfileCount);

export const useProfiles = (): SerializedProfile[] | 'loading' => {
  const { zqSiteBaseUrl } = useSDKContext();
  return useStoredProfiles(
    useCallback(
      () => getAllProfiles(zqSiteBaseUrl).catch(readInstead(getAllSerializedProfiles)),
      [zqSiteBaseUrl],
    ),
  );
};

/**
 * Returns the last used profile with the current data of the application, or null if no profile was used yet.
 */
export const useLastUsedProfile = (): SerializedProfile | null | 'loading' => {
  const { zqSiteBaseUrl } = useSDKContext();
  return useStoredProfiles(
    useCallback(
      () => getLastUsedSerializedProfile(zqSiteBaseUrl).catch(readInstead(getLastUsedProfile)),
      [zqSiteBaseUrl],
    ),
  );
};

/** Returns the current profile. The component doesn't render again if only this changes. */
export const useCurrentProfile = (): Profile | null => getCurrentProfile();

/**
 * True if the device has several profiles, or null until that is known. While no profile is current, the last
 * answer stays.
 */
export const useIsMultiProfileActivated = (): boolean | null => {
  const count = useProfileCount();
  const isActivated = useRef<boolean | null>(null);
  if (useCurrentProfile() && count !== 'loading') {
    isActivated.current = count >= 2;
  }
  return isActivated.current;
};

export const useUserProfileIdBio = (): string | undefined =>
  storage.User.getItem('idProfileBio') ?? undefined;
