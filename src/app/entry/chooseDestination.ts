import { ENV, ReactNavigationHelper, storage } from '@zq/core';
import { getCurrentProfile, getLastUsedProfile, getProfileCount, switchToProfile } from '@zq/multi-profile';
import { crashlytics, engagement } from '@zq/platform';
import { redirect } from '@/links/redirect';
import { EXTERNAL_URL, isValidRedirectPayload } from '@/links/redirectPayload';
import { setupSDKAdjust, shouldCmpBeDisplayed } from '@/shared/analytics';
import { CmpRoutes, MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName, type RouteParameters } from '@/shared/navigation/routes';
import { getCmpRemoteConfig } from '@/shared/remote-config';
import { forgetCustomer, forgetForChosen } from '@/shared/session/forgetCustomer';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';
import { handlePrivacyCookies } from './handlePrivacyCookies';

type Arrival = RouteParameters['AppEntryLoading'] & { isShown: () => boolean };

/**
 * Decides where the customer lands; nowhere when a redirect has already taken them to its place. A decision that fails
 * gives the usual start.
 */
export const chooseDestination = async (arrival: Arrival): Promise<RouteName | undefined> => {
  try {
    return await decide(arrival);
  } catch (error) {
    crashlytics.recordError(error as Error, 'useAppEntryLoading#decision');
    // It may have failed half-way from one customer to another.
    forgetCustomer();
    return usualStart();
  }
};

/** Each step is awaited before the next one. */
const decide = async ({
  sessionExpired,
  profile,
  debranchement,
  isShown,
}: Arrival): Promise<RouteName | undefined> => {
  if (sessionExpired) {
    handleExpiredSession();
  }
  await untilSessionEnded();
  engagement.resumeMessages();
  if (storage.Global.getItem('playOnboarding', true)) {
    return Routes.OnboardingStack;
  }
  if (await shouldCmpBeDisplayed(getCmpRemoteConfig())) {
    return CmpRoutes.MAIN;
  }
  const entering = getProfileCount() > 0 ? (profile ?? getLastUsedProfile()) : undefined;
  if (entering) {
    await switchToProfile(entering, ENV.zqSiteBaseUrl);
    // A customer who is chosen begins anew, also the one in use. At the usual start a link may have begun a sign-in
    // for them over this screen.
    if (profile) {
      forgetForChosen();
      closeWhatLiesBeneath();
    }
  }
  // Their cookies came with them, and tell what was consented to at their last visit.
  if (ENV.ENV !== 'vf') {
    await handlePrivacyCookies();
  }
  await setupSDKAdjust();
  if (!entering && getProfileCount() > 1 && !getCurrentProfile()) {
    forgetCustomer();
    return MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE;
  }
  if (isValidRedirectPayload(debranchement) && isShown() && redirect(debranchement, { replace: true })) {
    // What opens in the system's browser leaves the customer here, where there is nothing to see.
    return debranchement.DEB_idview === EXTERNAL_URL ? usualStart() : undefined;
  }
  return usualStart();
};

/** Whoever turns back from a sign-in must not come to the tabs of the customer before them, where nobody is by now. */
const closeWhatLiesBeneath = (): void =>
  ReactNavigationHelper.changeRootRoutes((routes) =>
    routes.slice(routes.findLastIndex(({ name }) => name === Routes.AppEntryLoading)),
  );

/** A device that knows its customer shows their gauge. */
export const usualStart = () =>
  storage.User.getItem('authToken') ? Routes.GaugeHome : Routes.FirstAccessSection;
