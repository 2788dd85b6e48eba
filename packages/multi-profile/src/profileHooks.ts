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

/** "loading" until the first answer, then read anew whenever a profile is saved or deleted. */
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
        crashlytics.recordError(error as Error, 'useStoredProfiles#refresh');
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

/** Without the device's cookies the profiles are still known as they were last saved. */
const readInstead =
  <Value>(readStored: () => Value) =>
  (error: Error): Value => {
    crashlytics.recordError(error, 'useStoredProfiles#readInstead');
    return readStored();
  };

/** Known from the first drawing on: a header that changes a moment later would be seen. */
export const useProfileCount = (): number | 'loading' =>
  useStoredProfiles(getProfileCount, () => {
    try {
      return getProfileCount();
    } catch {
      return 'loading';
    }
  });

export const useProfiles = (): SerializedProfile[] | 'loading' => {
  const { zqSiteBaseUrl } = useSDKContext();
  return useStoredProfiles(
    useCallback(
      () => getAllProfiles(zqSiteBaseUrl).catch(readInstead(getAllSerializedProfiles)),
      [zqSiteBaseUrl],
    ),
  );
};

/** With what the application holds now; null when no profile was used yet. */
export const useLastUsedProfile = (): SerializedProfile | null | 'loading' => {
  const { zqSiteBaseUrl } = useSDKContext();
  return useStoredProfiles(
    useCallback(
      () => getLastUsedSerializedProfile(zqSiteBaseUrl).catch(readInstead(getLastUsedProfile)),
      [zqSiteBaseUrl],
    ),
  );
};

/** Read when the screen draws; a switch alone does not draw it again. */
export const useCurrentProfile = (): Profile | null => getCurrentProfile();

/** Null until it is known; then the last answer stays, also while no profile is current. */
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
