import { ProfileTier, storage } from '@zq/core';

const holds = (tier: ProfileTier): boolean => storage.User.utils.hasProfile(tier);

/** True if the current customer belongs to the private bank. */
export const isPrivateBankCustomer = (): boolean =>
  holds(ProfileTier.PROFILE_PB1) || holds(ProfileTier.PROFILE_PB2);

/** True if the customer belongs to this tier of the private bank. Without `tier`, both tiers count. */
export const isPBUser = async (tier?: ProfileTier): Promise<boolean> =>
  tier ? holds(tier) : isPrivateBankCustomer();

export const isNotPBUser = async (): Promise<boolean> => !(await isPBUser());

/**
 * Returns `[isPBUser, isSecondTier]`: whether the customer belongs to the private bank, and to its second
 * tier.
 */
export const useIsPBUser = (): [boolean, boolean] => {
  const isSecondTier = holds(ProfileTier.PROFILE_PB2);
  return [isSecondTier || holds(ProfileTier.PROFILE_PB1), isSecondTier];
};
