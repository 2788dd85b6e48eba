import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { endSession } from '@/shared/session/handleExpiredSession';
import { isSomebodyHere } from '@/shared/session/whoIsHere';

type Names = ReadonlySet<string | undefined>;

const START: Names = new Set([
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  // Waits for the sign-in, and then opens another screen.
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
 * Ends the session of a sign-in that was given up. The bank would otherwise ask the next customer for the
 * former one's SMS code or approval. Two kinds of customers still need the session: those who were signed in
 * and are back on their own pages, and those on a page about their phone, until they leave it.
 */
export const endGivenUpSession = (): void => {
  if (isIn(PHONE_PAGES)) {
    const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
      if (!isIn(PHONE_PAGES)) {
        stopFollowing();
        endGivenUpSession();
      }
    });
  } else if (isAtStart() || !isSomebodyHere()) {
    endSession();
  }
};
