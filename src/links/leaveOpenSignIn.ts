import { AuthNavigationHelper, endOpenSignIn } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import { endSession } from '@/shared/session/handleExpiredSession';
import { doubtCustomer, isNewcomerAtBank, isSomebodyHere } from '@/shared/session/whoIsHere';
import { leaveCheck } from './bankCheck';

/**
 * Ends an open sign-in, or an open check by the bank. The place may need a sign-in of its own, which would wait
 * for the open one forever. With `keepsCheck`, a check stays open unless a sign-in is open, too.
 */
export const leaveOpenSignIn = ({ keepsCheck = false } = {}): void => {
  const isLeft = AuthNavigationHelper.isOpen() || isOnPhonePage();
  const isOverEmptyPages = isLeft && !isSomebodyHere();
  if (isOverEmptyPages) {
    closeEmptyPages();
  }
  if (isOverEmptyPages || isNewcomerAtBank()) {
    endSession();
  }
  if (isLeft) {
    endOpenSignIn();
    if (isOnPhonePage()) {
      ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isPhonePage(route)));
    }
    doubtCustomer();
  }
  if (isLeft || !keepsCheck) {
    leaveCheck();
  }
};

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
export const isOnPhonePage = (): boolean => {
  const step = currentStepKey();
  return (
    step !== undefined &&
    ReactNavigationHelper.navigationRef
      .getRootState()!
      .routes.some((route) => route.key === step && isPhonePage(route))
  );
};

/**
 * Closes the tabs below a sign-in that nobody has completed. They would ask the bank for their customer's data
 * as soon as they come to the front, and so open another sign-in over the place.
 */
export const closeEmptyPages = (): void =>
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
