import { isARestoredDevice, removeAllNavIDCookies } from '@zq/authentication';
import {
  ENV,
  getCurrentAppBuildNumber,
  getStoredAppBuildNumber,
  startTask,
  storage,
  updateAppBuildNumber,
} from '@zq/core';
import { protectProfiles } from '@zq/multi-profile';
import { crashlytics } from '@zq/platform';

const TOUR_FLAG = 'shouldPlayKwiboOnboardingTour';

/** Brings the data kept on the device up to date with the running build. */
export const migrateStoredData = async (): Promise<void> => {
  await storage.Global.migrate();
  // The earlier application can't read encrypted data, and the bank may have to go back to it after our first
  // build.
  const mayEncrypt = noteFirstBuild() !== getCurrentAppBuildNumber();
  await storage.User.migrate(mayEncrypt);
  if (mayEncrypt) {
    // A full phone keeps the profiles as they are. The next start tries again.
    await protectProfiles().catch(report);
  }
  if (await isARestoredDevice()) {
    void removeAllNavIDCookies(ENV.zqSiteBaseUrl);
  }
  const knownBuild = getStoredAppBuildNumber();
  if (knownBuild === getCurrentAppBuildNumber()) {
    return;
  }
  if (knownBuild === null) {
    storage.Global.setItem(TOUR_FLAG, false);
  } else if (storage.Global.getItem(TOUR_FLAG) === null) {
    storage.Global.setItem(TOUR_FLAG, true);
  }
  updateAppBuildNumber();
};

/**
 * Returns the first build of this application on the device. `appBuildNumber` can't tell, because the earlier
 * application writes it, too.
 */
const noteFirstBuild = (): string => {
  const first = storage.Global.getItem('firstBuildNumber') ?? getCurrentAppBuildNumber();
  storage.Global.setItem('firstBuildNumber', first);
  return first;
};

const report = (error: unknown): void => {
  if (error instanceof Error) {
    crashlytics.recordError(error, 'useMigrateStoredData#useEffect');
  }
};

export const storedDataStart = startTask(() => migrateStoredData().catch(report));

/** True once the migration has ended, even if it has failed. */
export const useMigrateStoredData = storedDataStart.useIsDone;
