import { useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** Returns `[settings, fetch, reset]`. Loads the settings if the focused screen finds none. */
export const useGaugeSettings = () => {
  const { remoteGaugeSettings, fetchGaugeSettings, reset } = useStores().gaugeSettingsStore;
  useLoadOnFocus(remoteGaugeSettings, fetchGaugeSettings);
  return [remoteGaugeSettings, fetchGaugeSettings, reset] as const;
};

/**
 * Returns `[accounts, fetch]`. Loads the accounts that the gauge can follow if the focused screen finds none.
 */
export const useAbmAccounts = () => {
  const { remoteAbmAccounts, fetchAccountsGauge } = useStores().abmAccountsStore;
  useLoadOnFocus(remoteAbmAccounts, fetchAccountsGauge);
  return [remoteAbmAccounts, fetchAccountsGauge] as const;
};

export const useSaveGaugeSettings = () => {
  const { remoteSaveGaugeSettings, saveGaugeSettings } = useStores().saveGaugeSettingsStore;
  return [remoteSaveGaugeSettings, saveGaugeSettings] as const;
};
