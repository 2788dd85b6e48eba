import { AuthNavigationHelper, AuthenticationQueueManager, type Check } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { screenInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

const isPageOfCheck = ({ name }: { name: string }) => name === Routes.ZoneSecu;

/**
 * True while the page of a check ("zone de sécurité") is open. Other screens can cover it, for example an
 * approval.
 */
export const isCheckOpen = (): boolean =>
  ReactNavigationHelper.isReady() &&
  (ReactNavigationHelper.navigationRef.getRootState()?.routes.some(isPageOfCheck) ?? false);

/**
 * Gives up the visible check whenever its page is closed, whatever has closed it. Otherwise, an order that the
 * bank has stopped would leave after the next check.
 */
export const followChecks = (): void => {
  ReactNavigationHelper.navigationRef.addListener('state', endClosedCheck);
};

/** Gives up the visible check if its page isn't open, or if it has none. */
export const endClosedCheck = (): void => {
  if (ReactNavigationHelper.isReady() && !isCheckOpen()) {
    giveUpCheck(rootStore().zoneSecuStore.visible);
  }
};

/**
 * Gives up a check that nobody can pass any more. A sign-in with a screen waits until the customer leaves that
 * screen. The device's token signs in without one, so that sign-in is given up here.
 */
export const giveUpCheck = (check: Check): void => {
  check.leave();
  if (check.isHolding && !AuthNavigationHelper.isOpen()) {
    AuthenticationQueueManager.giveUp();
    check.reset();
  }
};

/**
 * Closes the page of a check with all that it has opened, because a link leads elsewhere. The check ends
 * afterwards. Otherwise, code that reacts to its end would close another page.
 */
export const leaveCheck = (): void => {
  if (isCheckOpen()) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.slice(0, routes.findIndex(isPageOfCheck)));
  }
  endClosedCheck();
};

/**
 * Opens the form for a new secret code over the page of a check that demands one. The check goes on below.
 * Returns false for any other place.
 */
export const openOverCheck = ({ params }: { params?: object }): boolean => {
  const isDemanded = screenInTab(params) === Routes.ChangeSecretCode && isCheckOpen();
  if (isDemanded) {
    ReactNavigationHelper.navigate(Routes.ChangeSecretCode);
  }
  return isDemanded;
};
