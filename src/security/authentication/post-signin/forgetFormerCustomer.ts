import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper, storage } from '@zq/core';
import { keepOwner } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { forgetCustomer, isSomebodyHere } from '@/shared/session/session';
import { rootStore } from '@/shared/store/access';
import { BiometricApi } from '../biometric/BiometricApi';

const SIGN_IN_DATA = [
  'authToken',
  'codeEtoile',
  'isEpiEnrolledInThisDevice',
  'isWeroEnrolledInThisDevice',
  'dateDernCon',
  'canalDernCon',
  'cleSession',
  'idCle',
  'id_reg_brand',
  // The former customer chose what the gauge shows before a sign-in.
  'isGaugeAmountVisible',
  'isEncoursVisible',
  'isEncoursCBVisible',
  'hasLastOperations',
  // They also arranged their home page, and closed sections of "Autres" or the banner of the assistant.
  'widgetOrder',
  'widgetHistory',
  'prestationWidgetConfigDisplayedHash',
  'kwiboBannerConfig',
  'othersPageSections',
] as const;

/**
 * Clears the former customer's data, because another customer signs in. The bank leaves out the fields that a
 * customer doesn't have, so old data would count as the new customer's.
 */
export const forgetFormerCustomer = (): void => {
  SIGN_IN_DATA.forEach((key) => storage.User.removeItem(key));
  forgetTheirFinger();
  keepOwner();
  storage.User.setRights([]);
  storage.User.setProfilTiers({});
  // The balance on the welcome page opens its account before the sign-in that the operations need.
  const isReplaced = isSomebodyHere() || isAtStep(Routes.OperationsDetail);
  const { authenticationUnderWay } = rootStore().authenticationNavigationStore;
  forgetCustomer({
    emptying: 'resetForNewcomer',
    isNextSigningIn: !isReplaced || authenticationUnderWay !== null,
  });
  if (isReplaced) {
    closeTheirPages();
  }
};

/**
 * Deletes the former customer's key for biometrics, because it opens their accounts. The next customer's key
 * gets an identifier of its own.
 */
const forgetTheirFinger = () => {
  BiometricApi.deleteBiometricsData().catch((error: Error) =>
    crashlytics.recordError(error, 'forgetFormerCustomer#deleteBiometricsData'),
  );
  storage.User.removeItem('idProfileBio');
};

/**
 * Replaces the signed-in pages with the home page, because their parameters contain accounts and cards. Also
 * closes the screens over them, up to the one through which the next customer comes in.
 */
export const closeTheirPages = (): void => {
  if (!ReactNavigationHelper.isReady()) {
    return;
  }
  ReactNavigationHelper.changeRootRoutes((open) => {
    const routes = open.map(beginAnew);
    const section = routes.findIndex(isSignedInSection);
    if (section < 0) {
      return routes;
    }
    const over = routes.slice(section + 1);
    const wayIn = over.findIndex(isWayIn);
    return [
      ...routes.slice(0, section),
      { name: Routes.MainAppSection },
      ...(wayIn < 0 ? [] : over.slice(wayIn)),
    ];
  });
};

/**
 * Gives the page of another application's link a new key, so that it loads again. It stays open, but shows the
 * former customer's data.
 */
const beginAnew = (route: { name: string; key?: string; params?: object }) =>
  route.name === Routes.App2AppWebView ? { name: route.name, params: route.params } : route;

const isSignedInSection = ({ name }: { name: string }) => name === Routes.MainAppSection;

const WAYS_IN: ReadonlySet<string> = new Set([
  Routes.AppEntryLoading,
  Routes.SessionAwareRedirect,
  Routes.AccountDetailsRedirect,
  Routes.App2AppWebView,
  ...Object.values(MultiProfileRoutes),
]);

const isWayIn = (route: { name: string }) => AuthNavigationHelper.isSignIn(route) || WAYS_IN.has(route.name);
