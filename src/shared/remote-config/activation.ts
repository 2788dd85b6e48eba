import { startTask } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useEffect } from 'react';
import { remoteConfig, setupRemoteConfigDefaults } from './remoteConfig';

const FETCH_TIMEOUT_MS = 1_000;
const MINIMUM_FETCH_INTERVAL_MS = 30_000;
const CACHE_EXPIRY_S = 300;

/** At the start: fetches the settings and puts them in force. */
export const remoteConfigStart = startTask(() =>
  fetchAndActivate().catch(
    report('fetchAndActivateRemoteConfig', 'Error fetching and activating remote config: '),
  ),
);

/** True once the settings are in force, or could not be fetched. */
export const useFetchAndActivateRemoteConfig = remoteConfigStart.useIsDone;

/** At each entry: puts in force what was fetched since, and fetches for the next time. */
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
