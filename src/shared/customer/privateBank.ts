import { ProfileTier, storage } from '@zq/core';

const holds = (tier: ProfileTier): boolean => storage.User.utils.hasProfile(tier);

/** Whether the customer in use belongs to the private bank. */
export const isPrivateBankCustomer = (): boolean =>
  holds(ProfileTier.PROFILE_PB1) || holds(ProfileTier.PROFILE_PB2);

/** Whether the customer belongs to the private bank, or to one of its two tiers. */
export const isPBUser = async (tier?: ProfileTier): Promise<boolean> =>
  tier ? holds(tier) : isPrivateBankCustomer();

export const isNotPBUser = async (): Promise<boolean> => !(await isPBUser());

/** [a customer of the private bank, one of its second tier]: as stored when the screen is drawn. */
export const useIsPBUser = (): [boolean, boolean] => {
  const isSecondTier = holds(ProfileTier.PROFILE_PB2);
  return [isSecondTier || holds(ProfileTier.PROFILE_PB1), isSecondTier];
};
