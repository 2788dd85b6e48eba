import { ENV, ReactNavigationHelper, storage } from '@zq/core';
import { getCurrentProfile, getLastUsedProfile, getProfileCount, switchToProfile } from '@zq/multi-profile';
import { crashlytics, engagement } from '@zq/platform';
import { redirect } from '@/links/redirect';
import { EXTERNAL_URL, isValidRedirectPayload } from '@/links/redirectPayload';
import { setupSDKAdjust, shouldCmpBeDisplayed } from '@/shared/analytics';
import { CmpRoutes, MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName, type RouteParameters } from '@/shared/navigation/routes';
import { getCmpRemoteConfig } from '@/shared/remote-config';
import {
  forgetCustomer,
  forgetForChosen,
  handleExpiredSession,
  untilSessionEnded,
} from '@/shared/session/session';
import { handlePrivacyCookies } from './handlePrivacyCookies';

type Arrival = RouteParameters['AppEntryLoading'] & { isShown: () => boolean };

/**
 * Returns the screen on which the customer lands, or undefined if a redirect has already opened a place. If
 * the decision fails, the start is the usual one.
 */
export const chooseDestination = async (arrival: Arrival): Promise<RouteName | undefined> => {
  try {
    return await decide(arrival);
  } catch (error) {
    crashlytics.recordError(error, 'useAppEntryLoading#decision');
    // The decision may have failed in the middle of a change of customer.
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
  const entering = profile ?? (getProfileCount() > 0 ? getLastUsedProfile() : undefined);
  if (entering) {
    await switchToProfile(entering, ENV.zqSiteBaseUrl);
    // A customer who is chosen starts from the beginning, even if they are the current one. At a usual start,
    // a link may already have begun a sign-in over this screen, which must go on.
    if (profile) {
      forgetForChosen();
      closeWhatLiesBeneath();
    }
  }
  // The customer's cookies come with them and contain the consent of their last visit, so the latest one is
  // written over it.
  if (ENV.ENV !== 'vf') {
    await handlePrivacyCookies();
  }
  await setupSDKAdjust();
  if (!entering && getProfileCount() > 1 && !getCurrentProfile()) {
    forgetCustomer();
    return MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE;
  }
  if (isValidRedirectPayload(debranchement) && isShown() && redirect(debranchement, { replace: true })) {
    // A page in the phone's browser leaves the customer on this screen, which has nothing to show.
    return debranchement.DEB_idview === EXTERNAL_URL ? usualStart() : undefined;
  }
  return usualStart();
};

/**
 * Closes the screens below the entry screen. A customer who leaves a sign-in must not return to the tabs of
 * the former one.
 */
const closeWhatLiesBeneath = (): void =>
  ReactNavigationHelper.changeRootRoutes((routes) =>
    routes.slice(routes.findLastIndex(({ name }) => name === Routes.AppEntryLoading)),
  );

/** Returns the gauge if the device knows its customer, otherwise the first access. */
export const usualStart = () =>
  storage.User.getItem('authToken') ? Routes.GaugeHome : Routes.FirstAccessSection;
