import { AuthNavigationHelper, endOpenSignIn } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { currentStepKey, isAtStep } from '@/shared/presence/useIsAtStep';
import {
  doubtCustomer,
  endAtBank,
  endSession,
  isNewcomerAtBank,
  isSomebodyHere,
} from '@/shared/session/session';
import { rootStore } from '@/shared/store/access';
import { closeSecurityZone, giveUpSecurityZone } from './securityZone';
import { startAnew } from './startAnew';

/** Removes the listener that waits until the customer leaves a page about their phone. */
let stopWaiting = (): void => {};

/**
 * Ends the session after a customer has left a sign-in, unless they are back on their pages. Otherwise the bank
 * would ask the next customer for the former one's SMS code or approval. The README of `src/shared` has all cases.
 * A page about the customer's phone still belongs to the sign-in, so the session goes on until they leave it.
 */
export const leaveSignIn = (): void => {
  stopWaiting();
  if (isOnPhonePage()) {
    closeEmptyPages();
    stopWaiting = ReactNavigationHelper.navigationRef.addListener('state', () => {
      if (!isOnPhonePage()) {
        leaveSignIn();
      }
    });
  } else if (!isSomebodyHere()) {
    if (isAtStep(Routes.OperationsDetail)) {
      // The balance on the welcome page has opened this account, which stays empty without a sign-in.
      startAnew();
    }
    void endAtBank();
  } else if (isNewcomerAtBank() || isOverWelcome()) {
    endSession();
    if (!isIn(WELCOME)) {
      startAnew();
    }
  } else {
    doubtCustomer();
  }
};

/**
 * Closes an open sign-in and an open security zone, because a link leads elsewhere. The place may need a
 * sign-in of its own, which would wait for the open one forever. With `keepsSecurityZone`, a zone stays open
 * unless a sign-in is open, too.
 */
export const closeSignInAndZone = ({ keepsSecurityZone = false } = {}): void => {
  if (!AuthNavigationHelper.isOpen() && !isOnPhonePage()) {
    if (!keepsSecurityZone) {
      closeSecurityZone();
    }
    if (isNewcomerAtBank()) {
      // The screen of their sign-in has closed, but the bank may still know them.
      leaveSignIn();
    }
    return;
  }
  closeEmptyPages();
  endOpenSignIn();
  giveUpSecurityZone(rootStore().zoneSecuStore.hidden);
  if (isOnPhonePage()) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isPhonePage(route)));
  }
  closeSecurityZone();
  leaveSignIn();
};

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

/** True at the start, and on the screen that waits for a sign-in. */
export const isAtStart = (): boolean => isIn(WELCOME) || isIn(WAITING_ROOM);

/** True at the start, even if the screen that waits for a sign-in still covers it. */
const isOverWelcome = (): boolean =>
  WELCOME.has(ReactNavigationHelper.getRootRoutes().findLast(({ name }) => !WAITING_ROOM.has(name))?.name);

/** Pages for customers whose phone can't receive a code. */
const PHONE_PAGES: ReadonlySet<string> = new Set([
  Routes.TelephoneSecuNonDeclare,
  Routes.TelephoneSecuNonEnrole,
  Routes.TelephoneSecuNonActive,
]);

export const isPhonePage = ({ name }: { name: string }) => PHONE_PAGES.has(name);

/**
 * True on a page about the customer's phone to which a sign-in has led. It still belongs to that sign-in. The
 * same page in the tab "Autres" doesn't. A sign-in or an approval that the page has asked for can cover it.
 */
const isOnPhonePage = (): boolean => {
  const step = currentStepKey();
  return ReactNavigationHelper.getRootRoutes().some((route) => route.key === step && isPhonePage(route));
};

/**
 * Closes the tabs below a sign-in if nobody is signed in. They would ask the bank for their customer's data as
 * soon as they come to the front, and so open another sign-in over the place.
 */
const closeEmptyPages = (): void => {
  if (isSomebodyHere()) {
    return;
  }
  ReactNavigationHelper.changeRootRoutes((routes) => {
    const section = routes.findIndex(({ name }) => name === Routes.MainAppSection);
    if (section < 0) {
      return routes;
    }
    const kept = routes.filter(
      (route, place) => place < section || AuthNavigationHelper.isSignIn(route) || isPhonePage(route),
    );
    return section === 0 ? [{ name: Routes.AppEntryLoading }, ...kept] : kept;
  });
};
