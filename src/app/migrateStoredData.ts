import { isARestoredDevice, removeAllNavIDCookies } from '@zq/authentication';
import {
  ENV,
  getCurrentAppBuildNumber,
  getStoredAppBuildNumber,
  storage,
  updateAppBuildNumber,
} from '@zq/core';

const TOUR_FLAG = 'shouldPlayKwiboOnboardingTour';

/** Brings the data kept on the device up to date with the running build. */
export const migrateStoredData = async (): Promise<void> => {
  await storage.Global.migrate();
  await storage.User.migrate();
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
