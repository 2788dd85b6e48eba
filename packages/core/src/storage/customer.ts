import { userStorageInstance } from './UserStorage';
import type { ProfileTier } from './userValues';

// Call these from an observer: a sign-in changes what they give.

export const useIsUserHasAllTheseProfiles = (tiers: readonly ProfileTier[]): boolean =>
  userStorageInstance.utils.hasTheseProfiles(tiers);

export const useIsUserHasHabilitation = (code: string): boolean =>
  userStorageInstance.utils.hasHabilitation(code);

/** Despite its name it is asked about tiers. */
export const useIsUserHasRight = (tier: ProfileTier): boolean => userStorageInstance.utils.hasProfile(tier);

/** Counts one more successful sign-in on this profile. */
export const increaseConnexionCount = async (): Promise<void> =>
  userStorageInstance.setItem('connexionCount', userStorageInstance.getItem('connexionCount', 0) + 1);
