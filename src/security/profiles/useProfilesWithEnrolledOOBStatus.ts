import { useLastUsedProfile, useProfiles, type SerializedProfile } from '@zq/multi-profile';
import { OobSDKWrapper, type OobProfile } from '@zq/oob-sdk';
import { crashlytics, inTime } from '@zq/platform';
import { useEffect, useMemo, useState } from 'react';

/** Profile with the information whether its customer approves operations on this device. */
export type ProfileWithStatus = SerializedProfile & { isProfileEnrolledOOB: boolean };

type LastUsed = SerializedProfile | ProfileWithStatus | null | undefined | 'loading';

/** Milliseconds after which the profiles show without the answer of the SDK. */
const PATIENCE_MS = 2_000;

type Options = {
  /** True to wait for the SDK however long it takes, because a wrong status does harm. */
  mustWait?: boolean;
};

/** Returns `[profiles, lastUsed]`. Both are "loading" until they are known. */
export const useProfilesWithEnrolledOOBStatus = ({ mustWait = false }: Options = {}): [
  ProfileWithStatus[] | 'loading',
  LastUsed,
] => {
  const lastUsed = useLastUsedProfile();
  const profiles = useProfiles();
  const [withStatus, setWithStatus] = useState<ProfileWithStatus[] | 'loading'>('loading');

  useEffect(() => {
    if (profiles === 'loading') {
      return undefined;
    }
    let isNewest = true;
    void getEnrolments(mustWait).then((enrolments) => {
      if (isNewest) {
        setWithStatus(profiles.map((profile) => addStatus(profile, enrolments)));
      }
    });
    return () => {
      isNewest = false;
    };
  }, [mustWait, profiles]);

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
 * Returns the customers who can approve operations on this device. If the SDK fails or is too slow, returns
 * none, so that customers still reach their profiles.
 */
const getEnrolments = async (mustWait: boolean): Promise<OobProfile[]> => {
  try {
    const asked = OobSDKWrapper.getProfiles();
    const answer = await (mustWait ? asked : inTime(asked, PATIENCE_MS, 'The list of OOB profiles'));
    return answer.sdkProfileList ?? [];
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
