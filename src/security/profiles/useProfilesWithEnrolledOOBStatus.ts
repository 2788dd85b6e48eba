import { useLastUsedProfile, useProfiles, type SerializedProfile } from '@zq/multi-profile';
import { OobSDKWrapper, type OobProfile } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { useEffect, useMemo, useState } from 'react';

/** Profile with the information whether its customer approves operations on this device. */
export type ProfileWithStatus = SerializedProfile & { isProfileEnrolledOOB: boolean };

type LastUsed = SerializedProfile | ProfileWithStatus | null | undefined | 'loading';

/** Returns `[profiles, lastUsed]`. Both are "loading" until they are known. */
export const useProfilesWithEnrolledOOBStatus = (): [ProfileWithStatus[] | 'loading', LastUsed] => {
  const lastUsed = useLastUsedProfile();
  const profiles = useProfiles();
  const [withStatus, setWithStatus] = useState<ProfileWithStatus[] | 'loading'>('loading');

  useEffect(() => {
    if (profiles === 'loading') {
      return undefined;
    }
    let isNewest = true;
    void getEnrolments().then((enrolments) => {
      if (isNewest) {
        setWithStatus(profiles.map((profile) => addStatus(profile, enrolments)));
      }
    });
    return () => {
      isNewest = false;
    };
  }, [profiles]);

  const lastUsedWithStatus = useMemo(
    () =>
      lastUsed === null || lastUsed === 'loading' || withStatus === 'loading'
        ? lastUsed
        : withStatus.find(({ localId }) => localId === lastUsed.localId),
    [lastUsed, withStatus],
  );
  return [withStatus, lastUsedWithStatus];
};

/**
 * Returns the customers who can approve operations on this device. If the SDK fails, returns none, so that
 * customers still reach their profiles.
 */
const getEnrolments = async (): Promise<OobProfile[]> => {
  try {
    return (await OobSDKWrapper.getProfiles()).sdkProfileList ?? [];
  } catch (error) {
    crashlytics.recordError(error, 'useProfilesWithEnrolledOOBStatus#getProfiles');
    return [];
  }
};

const addStatus = (profile: SerializedProfile, enrolments: OobProfile[]): ProfileWithStatus => {
  const seaId = readSeaId(profile);
  const enrolment = seaId ? enrolments.find((known) => known.seaId === seaId) : undefined;
  return { ...profile, isProfileEnrolledOOB: enrolment?.status === 'ACTIVATED' };
};

const readSeaId = ({ serializedUserStorage }: SerializedProfile): string | undefined =>
  (JSON.parse(serializedUserStorage) as { seaId?: string }).seaId;
