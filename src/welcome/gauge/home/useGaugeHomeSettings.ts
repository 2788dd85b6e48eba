import { useIsPBUser } from '@/shared/customer/privateBank';
import { getRemoteRecord } from '@/shared/remote-config';

/** Returns which of the two layouts this customer gets. The remote configuration decides. */
export const useGaugeHomeSettings = () => {
  const [isPBUser] = useIsPBUser();
  const settings = getGaugeHomeSettingsRemoteConfig();
  return {
    isGaugeHomeV2Active: isPBUser ? settings.enabled_for_private_bank : settings.enabled_for_particular_bank,
  };
};

export const getGaugeHomeSettingsRemoteConfig = () => getRemoteRecord('gauge_home_settings');
