import { ReactNavigationHelper } from '@zq/core';
import { startAnew } from '@/links/arrival';
import { closeEmptyPages, isOnPhonePage } from '@/links/leaveOpenSignIn';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { forgetCustomer } from '@/shared/session/forgetCustomer';
import { endSession } from '@/shared/session/handleExpiredSession';
import { doubtCustomer, isNewcomerAtBank, isSomebodyHere } from '@/shared/session/whoIsHere';

type Names = ReadonlySet<string | undefined>;

const WELCOME: Names = new Set([
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE,
]);

/** Screen that waits for a sign-in, and then opens another one. The customer's pages can lie below it. */
const WAITING_ROOM: Names = new Set([Routes.SessionAwareRedirect]);

const isIn = (names: Names) => names.has(ReactNavigationHelper.getCurrentRoute()?.name);

export const isAtStart = (): boolean => isIn(WELCOME) || isIn(WAITING_ROOM);

/**
 * Ends the session of a sign-in that was given up. The bank would otherwise ask the next customer for the
 * former one's SMS code or approval. Two kinds of customers still need the session: those who were signed in
 * and are back on their own pages, unless the session is a newcomer's, and those on a page about their phone,
 * until they leave it.
 */
export const endGivenUpSession = (): void => {
  if (isOnPhonePage()) {
    if (!isSomebodyHere()) {
      closeEmptyPages();
    }
    const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
      if (!isOnPhonePage()) {
        stopFollowing();
        endGivenUpSession();
      }
    });
    return;
  }
  doubtCustomer();
  if (isAtStart() || !isSomebodyHere() || isNewcomerAtBank()) {
    if (isIn(WELCOME) && isSomebodyHere()) {
      // The customer who was signed in has left their pages. A browser's arrow must not open them again.
      forgetCustomer({ isSignInLeft: true });
    }
    if (isAtStep(Routes.OperationsDetail) && !isSomebodyHere()) {
      // The balance on the welcome page has opened this account, which stays empty without a sign-in.
      startAnew();
    }
    endSession();
  }
};
