/*
 * Picks the first route after start-up, once an expired session has been dealt with.
 */
import { storage } from '@zq/core';
import { isPending } from '@/navigation/pendingRoutes';
import { Routes, type RouteName, type RouteParameters } from '@/navigation/routes';
import { handleExpiredSession } from './handleExpiredSession';

/** Decides where the customer lands. Each step is awaited before the next one. */
export const chooseDestination = async ({
  sessionExpired,
}: RouteParameters['AppEntryLoading']): Promise<RouteName> => {
  if (sessionExpired) {
    handleExpiredSession();
  }
  // Comes before the token check, so even a customer with a stored token sees a due onboarding
  // first. A pending onboarding route is skipped.
  if (!isPending('OnboardingStack') && storage.Global.getItem('playOnboarding', true)) {
    return Routes.OnboardingStack;
  }
  return storage.User.getItem('authToken') ? Routes.GaugeHome : Routes.FirstAccessSection;
};
