import { storage } from '@zq/core';
import { isPrivateBankCustomer } from '@/shared/customer/privateBank';
import { getRemoteRecord } from '@/shared/remote-config';
import { kwiboTabbarSettings } from './useKwiboTabbarSettings';

type Counters = {
  /** Number of the customer's sign-ins while the banner was switched on. */
  sessionCount: number;
  /** Value of `sessionCount` at the last dismissal, or 0 without one. */
  dismissedAtSession: number;
};

const noVisit: Counters = { sessionCount: 0, dismissedAtSession: 0 };

const readCounters = (): Counters => {
  // Some devices have stored the object itself instead of its JSON.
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

/** True if the customer has dismissed the banner in this session, or if no sign-in has been counted yet. */
export const isDismissedInThisSession = (): boolean => {
  const { sessionCount, dismissedAtSession } = readCounters();
  return sessionCount === dismissedAtSession;
};

/**
 * True if the banner may be shown in this session. It first appears in session `firstEligibleSession`, and
 * again `repeatEverySessionsAfterDismiss` sessions after a dismissal. Each time, it stays for up to
 * `maxPassiveShowsWithoutAction` more sessions.
 */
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
