import { ProfileTier, storage } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';

const TIERS = [
  ProfileTier.PROFILE_PB1,
  ProfileTier.PROFILE_PB2,
  ProfileTier.PROFILE_SHF,
  ProfileTier.PROFILE_CALYPO,
  ProfileTier.PROFILE_MESURA,
];

/** True if the customer may follow accounts at other banks. */
export const canUseExternalAccount = async (): Promise<boolean> =>
  remoteConfig.getBoolean('external_account_enabled') &&
  TIERS.some((tier) => storage.User.utils.hasProfile(tier));
