import { CommonActions } from '@react-navigation/native';
import {
  ENV,
  ReactNavigationHelper,
  getCurrentAppVersion,
  openLinkInExternalBrowser,
  parseJson,
  storage,
} from '@zq/core';
import {
  IMMEDIATE_UPDATE,
  INSTALLED_STATUS,
  createInAppUpdates,
  crashlytics,
  type InAppUpdates,
  type UpdateCheck,
} from '@zq/platform';
import { Platform } from 'react-native';
import { openStorePage } from '@/shared/device/openStorePage';
import { Routes } from '@/shared/navigation/routes';
import { getCheckOptions, getInAppUpdateSettings, getUpdateOptions, isForcedUpdate } from './settings';

const client = createInAppUpdates(ENV.ENV !== 'production');

/**
 * Looks for a newer version and offers it. If the running version is too old, only the update screen stays
 * open.
 */
export const checkForUpdates = async (inAppUpdates: InAppUpdates = client): Promise<void> => {
  try {
    await check(inAppUpdates);
  } catch (error) {
    crashlytics.recordError(error, 'useAppUpdate#checkForUpdates');
  }
};

export const handleForceUpdate = async (result: UpdateCheck, inAppUpdates: InAppUpdates = client) => {
  try {
    if (Platform.OS === 'android') {
      await inAppUpdates.startUpdate({ updateType: IMMEDIATE_UPDATE });
    } else {
      await openLinkInExternalBrowser(result.other?.trackViewUrl ?? '');
    }
  } catch (error) {
    crashlytics.recordError(error, 'useAppUpdate#handleForceUpdate');
    if (Platform.OS === 'android') {
      // Some phones don't let an application update itself. The update screen offers no other way.
      await openStorePage();
    }
  }
};

const check = async (inAppUpdates: InAppUpdates): Promise<void> => {
  const { enabled, minimum_version, trigger_days, ios_recent_update_skip_days } = getInAppUpdateSettings();
  if (enabled !== true) {
    return;
  }
  const version = getCurrentAppVersion();
  const options = getCheckOptions(version);
  const result = await inAppUpdates.checkNeedsUpdate(options);
  if (!result.shouldUpdate) {
    return;
  }
  if (isForcedUpdate(version, minimum_version)) {
    const routes = [{ name: Routes.UpdateApplication, params: { result, inAppUpdates } }];
    ReactNavigationHelper.dispatch(CommonActions.reset({ index: 0, routes }));
    return;
  }
  const isRecent =
    Platform.OS === 'ios' &&
    daysSince(result.other?.currentVersionReleaseDate) <= (ios_recent_update_skip_days ?? -Infinity);
  const update = getUpdateOptions(false, options.bundleId);
  if (isRecent || !update || wasOfferedLately(result.storeVersion, trigger_days)) {
    return;
  }
  const offer: Offer = { lastShownAt: new Date().toISOString(), version: result.storeVersion };
  storage.Global.setItem('updateLastShown', JSON.stringify(offer));
  inAppUpdates.startUpdate(update).catch(() => {});
  forgetOfferOnceInstalled(inAppUpdates);
};

type Offer = { lastShownAt: string; version: string };

const wasOfferedLately = (version: string, days?: number): boolean => {
  const offer = readLastOffer();
  const age = daysSince(offer?.lastShownAt);
  // The date of the offer can lie in the future, if the phone's clock was ahead. Such an offer doesn't count.
  return offer?.version === version && age >= 0 && age < (days ?? -Infinity);
};

/** Returns undefined if an earlier version stored the offer in another format. The next offer replaces it. */
const readLastOffer = () =>
  parseJson(storage.Global.getItem('updateLastShown') ?? '{}') as Partial<Offer> | undefined;

let isListening = false;

/** Clears the stored offer once the update is installed. One listener is enough until the program ends. */
const forgetOfferOnceInstalled = (inAppUpdates: InAppUpdates): void => {
  if (!isListening) {
    isListening = true;
    inAppUpdates.addIntentSelectionListener((status) => {
      if (Number(status) === INSTALLED_STATUS) {
        storage.Global.removeItem('updateLastShown');
      }
    });
  }
};

/** Returns the number of calendar days from `moment` to today, or NaN without a valid date. */
const daysSince = (moment?: string): number =>
  Math.round((dayOf(new Date()) - dayOf(new Date(moment ?? NaN))) / 86_400_000);

const dayOf = (date: Date): number => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
