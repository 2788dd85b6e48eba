import { AuthNavigationHelper, AuthenticationQueueManager, type SecurityZone } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { screenInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

const isZonePage = ({ name }: { name: string }) => name === Routes.ZoneSecu;

/**
 * True while the page of a security zone ("zone de sécurité") is open. Other screens can cover it, for example
 * an approval.
 */
export const isSecurityZoneOpen = (): boolean => ReactNavigationHelper.getRootRoutes().some(isZonePage);

/**
 * Gives up the visible security zone whenever its page is closed, whatever has closed it. Otherwise, a stopped
 * order would be sent when the customer passes the next zone.
 */
export const followSecurityZones = (): void => {
  ReactNavigationHelper.navigationRef.addListener('state', endClosedSecurityZone);
};

/** Ends the visible security zone if its page has closed, or if it never had one. */
export const endClosedSecurityZone = (): void => {
  if (ReactNavigationHelper.isReady() && !isSecurityZoneOpen()) {
    giveUpSecurityZone(rootStore().zoneSecuStore.visible);
  }
};

/**
 * Gives up a security zone that nobody can pass any more. A sign-in with a screen waits until the customer
 * leaves that screen. The device's token signs in without one, so that sign-in is given up here.
 */
export const giveUpSecurityZone = (securityZone: SecurityZone): void => {
  securityZone.failRequests();
  if (securityZone.isHolding && !AuthNavigationHelper.isOpen()) {
    AuthenticationQueueManager.giveUp();
    securityZone.reset();
  }
};

/**
 * Closes the page of a security zone with all that it has opened, because a link leads elsewhere. The zone ends
 * afterwards. Otherwise, code that reacts to its end would close another page.
 */
export const closeSecurityZone = (): void => {
  if (isSecurityZoneOpen()) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.slice(0, routes.findIndex(isZonePage)));
  }
  endClosedSecurityZone();
};

/**
 * Opens the form for a new secret code over the security zone that demands one. The zone goes on below.
 * Returns false for any other place.
 */
export const openOverSecurityZone = ({ params }: { params?: object }): boolean => {
  const isDemanded = screenInTab(params) === Routes.ChangeSecretCode && isSecurityZoneOpen();
  if (isDemanded) {
    ReactNavigationHelper.navigate(Routes.ChangeSecretCode);
  }
  return isDemanded;
};
