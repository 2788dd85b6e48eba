import { ENV, ProfileTier, storage } from '@zq/core';
import { getProfileCount } from '@zq/multi-profile';
import { ZQDeviceInfo } from '@zq/platform';
import { isPrivateBankCustomer } from '@/accounts/privateBank';
import { isEligibleCarbo } from '@/home/widgetConfiguration';
import { remoteConfig } from '@/remote-config';
import { useReadOnFocus } from './useReadOnFocus';

/** What decides which tiles a customer is offered. */
export type HubFacts = {
  isPrivateBank: boolean;
  isPrivateBankSecondTier: boolean;
  isEligibleCarbo: boolean;
  canChangeHalvernIban: boolean;
  hasSeveralProfiles: boolean;
  isTablet: boolean;
  showTest: boolean;
  /** The way to contest is offered as a tile, as a link, as both or not at all. */
  hasContestTile: boolean;
  hasContestLink: boolean;
};

/** Nothing of one customer stays for the next. */
export const useHubFacts = () => useReadOnFocus(readHubFacts);

const readHubFacts = (): HubFacts => {
  const { hasProfile } = storage.User.utils;
  const isOn = remoteConfig.getBoolean;
  return {
    isPrivateBank: isPrivateBankCustomer(),
    isPrivateBankSecondTier: hasProfile(ProfileTier.PROFILE_PB2),
    isEligibleCarbo: isEligibleCarbo(),
    canChangeHalvernIban: isOn('manage_iban_exhlv_enabled') && hasProfile(ProfileTier.PROFILE_EXHLV),
    hasSeveralProfiles: isOn('multiprofile_enabled') && getProfileCount() >= 2,
    isTablet: ZQDeviceInfo.IS_TABLET,
    showTest: ENV.showTest,
    hasContestTile: isOn('other_tile_contest_reclamation'),
    hasContestLink: isOn('other_link_contest_reclamation'),
  };
};
