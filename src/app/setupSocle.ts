/*
 * Connects storage, error messages, requests, sign-in, navigation and vendor kits to this
 * application. `setupSocle` makes the registrations first and starts the kits last without
 * awaiting them, so a slow answer doesn't hold up its caller. Sign-in tasks come from a table of
 * functions that run only when a task is used. A request that the security zone blocks goes from
 * its interceptor to `handleRequestBlocked`, which opens a page or ends the zone.
 */
import { TagManagerSdk } from '@zq/analytics';
import {
  AuthenticationTaskManager,
  EctLogger,
  RemoteLogger,
  ZoneSecuInterceptor,
  tokenAuthenticationTask,
  type AuthenticationTask,
  type BlockedRequest,
} from '@zq/authentication';
import { Modal } from '@zq/components';
import {
  ENV,
  FBHttpMetrics,
  Fetcher,
  ReactNavigationHelper,
  RequestService,
  RequestServiceBase,
  buildAcceptLanguage,
  isIOS,
  storage,
} from '@zq/core';
import { registerForgetCustomer, registerOobProfiles } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo, analytics, crashlytics, engagement } from '@zq/platform';
import { registerNavigateWithAuthentification, registerSessionAwareRedirectRoute } from '@/links/arrival';
import { registerScreens } from '@/links/redirect';
import { redirectScreens } from '@/links/redirectScreens';
import { endClosedSecurityZone, followSecurityZones } from '@/links/securityZone';
import { navigateWithAuthenticationTo } from '@/security/authentication/navigation/navigateWithAuthenticationTo';
import { authenticationInterceptor } from '@/security/authentication/post-signin/authenticationInterceptor';
import { closeTheirPages } from '@/security/authentication/post-signin/forgetFormerCustomer';
import { priAuthSasDataResponseInterceptor } from '@/security/authentication/post-signin/priAuthSasDataResponseInterceptor';
import { biometricAuthenticationTask } from '@/security/authentication/tasks/biometricAuthenticationTask';
import { oobAuthenticationTask } from '@/security/authentication/tasks/oobAuthenticationTask';
import { securityCodeTask } from '@/security/authentication/tasks/securityCodeTask';
import { vkAuthenticationTask } from '@/security/authentication/tasks/vkAuthenticationTask';
import { userAgent } from '@/shared/device/userAgent';
import { Routes } from '@/shared/navigation/routes';
import { forgetCustomer } from '@/shared/session/session';
import { ReviveSdk } from '@/web/adverts/reviveSdk';
import { configurePushNotification } from './push/configurePushNotification';
import type { RootStore } from './store/RootStore';

/**
 * Computed once as the module loads, so requests and `OobSDKWrapper` name the same languages for
 * the whole run.
 */
export const acceptLanguage = buildAcceptLanguage(ZQDeviceInfo.USER_PREFERRED_LANGUAGES);

/** Connects the packages to this application. It runs once, before the first screen and the first request. */
export const setupSocle = (root: RootStore): void => {
  const { User } = storage;
  User.setUserInfoModule({
    setUserRights: (rights) => User.setItem('rights', rights),
    getUserRights: () => User.getItem('rights', []),
    setProfilTiers: (tiers) => User.setItem('profilTiers', tiers),
    getProfilTiers: () => User.getItem('profilTiers', {}),
  });
  User.setDemoUsers(ENV.demoUsers);

  RequestServiceBase.setErrorHandler((error) =>
    Modal.show({
      uniqueID: 'PRI_RequestServiceGlobalError',
      modalProps: { isVisible: true },
      modalKind: 'error',
      contentProps: { primaryButton: { text: 'Fermer' }, isCloseIconHidden: true },
      modalChildren: error.userFriendlyMessage,
      yieldsToScreen: true,
    }),
  );
  Fetcher.setUserAgent(userAgent);
  Fetcher.setAcceptLanguage(acceptLanguage);
  EctLogger.initializeLogger('APP.PRI', ENV.ENV, ENV.zqSiteBaseUrl);
  RemoteLogger.initializeLogger(ENV.zqSiteBaseUrl);

  // The table and the helpers are constants declared further down. That works because `setupSocle`
  // is called after this module has loaded; a call during loading would throw a ReferenceError.
  for (const [procedure, makeTask] of Object.entries(authenticationTasks)) {
    AuthenticationTaskManager.registerAuthenticationTask(procedure, {
      type_proc: procedure,
      // A getter, because a plain property would call `makeTask` during the registration and so
      // load the code of each procedure at the start. Each read or call asks `makeTask` again, so
      // don't count on `isAvailable` and `start` running on the same object.
      get module() {
        return makeTask(ENV.zqSiteBaseUrl).module;
      },
      get isSilent() {
        return makeTask(ENV.zqSiteBaseUrl).isSilent;
      },
      isAvailable: (context) => makeTask(ENV.zqSiteBaseUrl).isAvailable(context),
      // For `authbio`, this ends up as
      // `biometricAuthenticationTask(ENV.zqSiteBaseUrl).start(context)`.
      start: (context) => makeTask(ENV.zqSiteBaseUrl).start(context),
    });
  }

  // The order matters. First the data of a sign-in is stored. A blocked customer is then stopped before the
  // bank's demand for another sign-in is handled.
  RequestService.registerResponseInterceptor(priAuthSasDataResponseInterceptor);
  Fetcher.registerPerformanceInspector(FBHttpMetrics);
  // Reading `root.zoneSecuStore` creates that store here, as the root only makes a store when it
  // is first read.
  RequestService.registerResponseInterceptor(
    new ZoneSecuInterceptor(handleRequestBlocked, root.zoneSecuStore),
  );
  RequestService.registerResponseInterceptor(authenticationInterceptor);

  followSecurityZones();
  registerNavigateWithAuthentification(navigateWithAuthenticationTo);
  registerSessionAwareRedirectRoute(Routes.SessionAwareRedirect);
  registerScreens(redirectScreens);

  ReviveSdk.configure({
    zqSiteBaseUrl: ENV.zqSiteBaseUrl,
    zqReviveUrl: ENV.zqReviveUrl,
    webviewLinkRouteName: Routes.GenericWebViewWithNavigationControls,
  });

  registerOobProfiles(OobSDKWrapper);
  registerForgetCustomer(() => {
    forgetCustomer();
    closeTheirPages();
    // Until the next sign-in, the analytics and crash reports name no customer.
    void analytics.setUserId(null);
    crashlytics.setUserId('');
  });
  // The three kits start one after the other, but none waits for the result of another. A
  // rejection of one leaves the others running.
  void recordFailure('setupSocle#OobSDK.init', () => OobSDKWrapper.init(userAgent, acceptLanguage));
  // The variables are texts, so `Number` turns '42' into 42. A variable that isn't set gives 0.
  void recordFailure('setupSocle#TagCommander.initTagCommander', () =>
    TagManagerSdk.initTagCommander(Number(process.env.EXPO_PUBLIC_TAG_SITE_ID ?? 0), tagContainer()),
  );
  // The `async` arrow gives `recordFailure` the promise that it expects, whatever
  // `configurePushNotification` returns.
  void recordFailure('setupSocle#configurePushNotification', async () => configurePushNotification());
};

/**
 * Sign-in procedures by the bank's names. The code of each one is only run when the bank first asks for it.
 */
const authenticationTasks: Record<string, (siteBaseUrl: string) => AuthenticationTask> = {
  // The keys are the values of `type_proc`, so a renamed key would no longer match what the bank
  // offers.
  authniv1: (siteBaseUrl) => tokenAuthenticationTask(siteBaseUrl),
  authniv2: (siteBaseUrl) => vkAuthenticationTask(siteBaseUrl),
  authbio: (siteBaseUrl) => biometricAuthenticationTask(siteBaseUrl),
  auth_oob: (siteBaseUrl) => oobAuthenticationTask(siteBaseUrl),
  // Ignores the address and hands out one shared object. The arrow still matters: without it, the
  // import would be read as soon as this table is built.
  auth_csa: () => securityCodeTask,
};

/** Returns the container of the tags. Each platform has its own. */
const tagContainer = (): number =>
  Number(
    (isIOS
      ? process.env.EXPO_PUBLIC_TAG_CONTAINER_ID_IOS
      : process.env.EXPO_PUBLIC_TAG_CONTAINER_ID_ANDROID) ?? 0,
  );

/**
 * Has three outcomes: a hidden block is only tracked, a block with a page opens the `ZoneSecu`
 * screen, and a block without one ends the zone at once.
 */
const handleRequestBlocked = ({ url, isHidden, zone }: BlockedRequest) => {
  // Comes before the check of `isHidden`, so hidden blocks are counted too. Zone 7 is tracked as
  // `ZS_7`, and a missing zone as `ZS_`.
  engagement.trackEvent('azme_zs', `ZS_${zone ?? ''}`);
  if (isHidden) {
    return;
  }
  if (url) {
    ReactNavigationHelper.navigate(Routes.ZoneSecu);
  } else {
    // Without a page, nothing could end the zone.
    endClosedSecurityZone();
  }
};

/** Starts a vendor's kit and records a failure, which must not keep customers out of the application. */
const recordFailure = async (origin: string, start: () => Promise<unknown>): Promise<void> => {
  try {
    // The `await` has to stay inside the `try`. If the promise were returned directly, its
    // rejection would pass by the `catch`.
    await start();
  } catch (error) {
    // A kit can reject with any value, but `recordError` only gets real errors. Other values end
    // here without a report.
    if (error instanceof Error) {
      crashlytics.recordError(error, origin);
    }
  }
};
