import { userStorageInstance } from './UserStorage';
import type { ProfileTier } from './userValues';

// Use these hooks in an observer. It renders again when a sign-in changes the result.

export const useIsUserHasAllTheseProfiles = (tiers: readonly ProfileTier[]): boolean =>
  userStorageInstance.utils.hasTheseProfiles(tiers);

export const useIsUserHasHabilitation = (code: string): boolean =>
  userStorageInstance.utils.hasHabilitation(code);

/** True if the customer belongs to this tier. The name is misleading: rights are something else. */
export const useIsUserHasRight = (tier: ProfileTier): boolean => userStorageInstance.utils.hasProfile(tier);

/** Adds one to the number of sign-ins with this profile. */
export const increaseConnexionCount = async (): Promise<void> =>
  userStorageInstance.setItem('connexionCount', userStorageInstance.getItem('connexionCount', 0) + 1);
