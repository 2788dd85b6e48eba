import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { endSession } from '@/shared/session/handleExpiredSession';

type Names = ReadonlySet<string | undefined>;

const START: Names = new Set([
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  // Where a place waits for the sign-in.
  Routes.SessionAwareRedirect,
]);

/** Pages for customers whose phone can't receive a code. They belong to the sign-in that led there. */
const PHONE_PAGES: Names = new Set([
  Routes.TelephoneSecuNonDeclare,
  Routes.TelephoneSecuNonEnrole,
  Routes.TelephoneSecuNonActive,
]);

const isIn = (names: Names) => names.has(ReactNavigationHelper.getCurrentRoute()?.name);

export const isAtStart = (): boolean => isIn(START);

/**
 * Ends the session of a sign-in that was given up, if its customer is back at the start or comes there from a page about
 * their phone. The bank would otherwise ask the next customer for the former one's SMS code or approval.
 */
export const endSessionAtStart = (): void => {
  if (isAtStart()) {
    endSession();
  } else if (isIn(PHONE_PAGES)) {
    const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
      if (!isIn(PHONE_PAGES)) {
        stopFollowing();
        if (isAtStart()) {
          endSession();
        }
      }
    });
  }
};
