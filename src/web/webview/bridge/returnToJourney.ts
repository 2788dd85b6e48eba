import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { isPhonePage, leaveSignIn } from '@/links/leaveSignIn';
import { startAnew } from '@/links/startAnew';
import { atHub } from '@/shared/navigation/inTab';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteParameters } from '@/shared/navigation/routes';

/**
 * Returns to what the customer was doing before a security zone, or opens the place that was waiting for
 * their sign-in. After a double press, the page on `screen` calls this again when it has already closed.
 */
export const returnToJourney = (screen?: { name: string }): void => {
  const open = ReactNavigationHelper.getRootRoutes();
  const { redirectRoute, redirectParams } = (open.find(({ name }) => name === Routes.SessionAwareRedirect)
    ?.params ?? {}) as RouteParameters['SessionAwareRedirect'];
  const isInTabs = redirectRoute === Routes.MainAppSection;
  const hasJourney = open.some(isKept);
  if (!hasJourney && screen && isPhonePage(screen)) {
    // The session of the sign-in ends with this page, so the home page would stay empty.
    startAnew({ cleanUp: leaveSignIn });
    return;
  }

  ReactNavigationHelper.changeRootRoutes((routes) => {
    // If there is nothing to return to, `start` becomes the only screen. Otherwise, the customer could go
    // back to the page of the zone.
    const start = isInTabs ? { name: redirectRoute, params: redirectParams } : atHub(Routes.Accueil);
    return hasJourney ? routes.filter(isKept) : [start];
  });
  if (redirectRoute && (hasJourney || !isInTabs)) {
    ReactNavigationHelper.navigate(redirectRoute, redirectParams);
  }
};

const isKept = (route: { name: string }): boolean =>
  !AuthNavigationHelper.isSignIn(route) && !isPhonePage(route) && !LEFT_BEHIND.has(route.name);

/** Screens that only led to the zone, besides those of a sign-in. */
const LEFT_BEHIND: ReadonlySet<string> = new Set([
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  Routes.ZoneSecu,
  Routes.SessionAwareRedirect,
  Routes.AccountDetailsRedirect,
  OobRoutes.CHANGE_PHONE_NUMBER,
  Routes.ChangeSecretCode,
  Routes.ChangeSecretCodeSuccess,
  OobRoutes.VALIDATE_TRANSACTION,
]);
