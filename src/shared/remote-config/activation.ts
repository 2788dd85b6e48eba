import { startTask } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useEffect } from 'react';
import { remoteConfig, setupRemoteConfigDefaults } from './remoteConfig';

const FETCH_TIMEOUT_MS = 1_000;
const MINIMUM_FETCH_INTERVAL_MS = 30_000;
const CACHE_EXPIRY_S = 300;

/** Fetches the settings at the start and activates them. */
export const remoteConfigStart = startTask(() =>
  fetchAndActivate().catch(
    report('fetchAndActivateRemoteConfig', 'Error fetching and activating remote config: '),
  ),
);

/** True once the settings are active, or couldn't be fetched. */
export const useFetchAndActivateRemoteConfig = remoteConfigStart.useIsDone;

/** Activates the settings that were fetched last time, then fetches new ones for the next time. */
export const useActivateFetchedRemoteConfig = (): void => {
  useEffect(() => {
    const reportFailure = report('activateFetchedRemoteConfig', 'Error activating fetched remote config: ');
    void remoteConfig
      .activate()
      .then(() => {
        remoteConfig.fetch(CACHE_EXPIRY_S).catch(() => {});
      })
      .catch(reportFailure);
  }, []);
};

const fetchAndActivate = async () => {
  await setupRemoteConfigDefaults(remoteConfig);
  await remoteConfig.setConfigSettings({
    fetchTimeMillis: FETCH_TIMEOUT_MS,
    minimumFetchIntervalMillis: MINIMUM_FETCH_INTERVAL_MS,
  });
  await remoteConfig.fetch(CACHE_EXPIRY_S);
  await remoteConfig.activate();
};

const report = (tag: string, message: string) => (failure: unknown) =>
  crashlytics.recordError(
    failure instanceof Error ? failure : new Error(`${message}${String(failure)}`),
    tag,
  );
