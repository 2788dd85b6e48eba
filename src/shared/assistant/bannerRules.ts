import { storage } from '@zq/core';
import { isPrivateBankCustomer } from '@/shared/customer/privateBank';
import { getRemoteRecord } from '@/shared/remote-config';
import { kwiboTabbarSettings } from './useKwiboTabbarSettings';

type Counters = {
  /** Sign-ins of the customer while the banner was on for them. */
  sessionCount: number;
  /** The count at the last dismissal; 0 when there was none. */
  dismissedAtSession: number;
};

const noVisit: Counters = { sessionCount: 0, dismissedAtSession: 0 };

const readCounters = (): Counters => {
  // A device may also hold the object itself.
  const stored: unknown = storage.User.getItem('kwiboBannerConfig');
  try {
    return { ...noVisit, ...((typeof stored === 'string' ? JSON.parse(stored) : stored) as object | null) };
  } catch {
    return noVisit;
  }
};

const keep = (change: Partial<Counters>) =>
  storage.User.setItem('kwiboBannerConfig', JSON.stringify({ ...readCounters(), ...change }));

const bannerSettings = () => {
  const settings = getRemoteRecord('kwibo_banner_settings');
  return { ...settings, enabled: settings.enabled && kwiboTabbarSettings(isPrivateBankCustomer()).enabled };
};

export const countSession = (): void => {
  if (bannerSettings().enabled) {
    keep({ sessionCount: readCounters().sessionCount + 1 });
  }
};

export const recordDismissal = (): void => keep({ dismissedAtSession: readCounters().sessionCount });

/** True as well as long as no sign-in has counted. */
export const isDismissedInThisSession = (): boolean => {
  const { sessionCount, dismissedAtSession } = readCounters();
  return sessionCount === dismissedAtSession;
};

/** The banner waits for its turn, shows in a few sessions in a row, and comes back some time after a dismissal. */
export const canDisplayKwiboBanner = (): boolean => {
  const { enabled, firstEligibleSession, repeatEverySessionsAfterDismiss, maxPassiveShowsWithoutAction } =
    bannerSettings();
  const { sessionCount, dismissedAtSession } = readCounters();
  const [passed, awaited] =
    dismissedAtSession === 0
      ? [sessionCount, firstEligibleSession]
      : [Math.max(0, sessionCount - dismissedAtSession), repeatEverySessionsAfterDismiss];
  return enabled && passed >= awaited && passed - awaited <= maxPassiveShowsWithoutAction;
};
