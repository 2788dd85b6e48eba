import { useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** The settings, loaded when the focused screen finds none. */
export const useGaugeSettings = () => {
  const { remoteGaugeSettings, fetchGaugeSettings, reset } = useStores().gaugeSettingsStore;
  useLoadOnFocus(remoteGaugeSettings, fetchGaugeSettings);
  return [remoteGaugeSettings, fetchGaugeSettings, reset] as const;
};

/** The accounts that the gauge may follow, loaded in the same way. */
export const useAbmAccounts = () => {
  const { remoteAbmAccounts, fetchAccountsGauge } = useStores().abmAccountsStore;
  useLoadOnFocus(remoteAbmAccounts, fetchAccountsGauge);
  return [remoteAbmAccounts, fetchAccountsGauge] as const;
};

export const useSaveGaugeSettings = () => {
  const { remoteSaveGaugeSettings, saveGaugeSettings } = useStores().saveGaugeSettingsStore;
  return [remoteSaveGaugeSettings, saveGaugeSettings] as const;
};
