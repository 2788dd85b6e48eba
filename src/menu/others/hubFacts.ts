import type { GridLink } from '@zq/components';
import { ENV, ProfileTier, storage } from '@zq/core';
import { getProfileCount } from '@zq/multi-profile';
import { ZQDeviceInfo } from '@zq/platform';
import { isEligibleCarbo } from '@/home/widgetConfiguration';
import { getIconByBiometricType } from '@/security/biometrics/biometricType';
import { useBiometricAvailabilites } from '@/security/biometrics/useBiometricAvailabilites';
import { useBiometricType } from '@/security/biometrics/useBiometricType';
import { isPrivateBankCustomer } from '@/shared/customer/privateBank';
import { remoteConfig } from '@/shared/remote-config';
import { useReadOnFocus } from './useReadOnFocus';

/** Facts that decide which tiles a customer sees in the tab "Autres". */
export type HubFacts = {
  isPrivateBank: boolean;
  isPrivateBankSecondTier: boolean;
  isEligibleCarbo: boolean;
  canChangeHalvernIban: boolean;
  hasSeveralProfiles: boolean;
  isTablet: boolean;
  showTest: boolean;
  /** True if there is a tile for contesting operations. `hasContestLink` means the same for a text link. */
  hasContestTile: boolean;
  hasContestLink: boolean;
  /** Icon and name of the device's biometrics, such as Face ID. Undefined if it has none. */
  biometrics?: Pick<GridLink, 'icon' | 'texts'>;
};

/** Returns the facts for the current customer. They are read again whenever the screen comes to the front. */
export const useHubFacts = (): HubFacts => ({
  ...useReadOnFocus(readHubFacts),
  biometrics: useBiometricEntry(),
});

const useBiometricEntry = () => {
  const [isAvailable, , , isActive] = useBiometricAvailabilites();
  const [{ icon, type }] = useBiometricType({ forSettings: isActive });
  return isAvailable ? { icon: getIconByBiometricType(icon), texts: { title: type } } : undefined;
};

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
