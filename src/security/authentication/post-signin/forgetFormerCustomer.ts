import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper, storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { forgetCustomer } from '@/shared/session/forgetCustomer';
import { isSomebodyHere } from '@/shared/session/whoIsHere';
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
  // What the gauge may show before a sign-in was their choice, not the next customer's.
  'isGaugeAmountVisible',
  'isEncoursVisible',
  'isEncoursCBVisible',
  'hasLastOperations',
  // So were their home page, the sections of "Autres" that they closed, and how often the assistant may still speak to them.
  'widgetOrder',
  'widgetHistory',
  'prestationWidgetConfigDisplayedHash',
  'kwiboBannerConfig',
  'othersPageSections',
] as const;

/**
 * Somebody else signs in than the device knows: the former customer has left, or their session had ended. The bank
 * leaves out what a customer does not have, so whatever stayed here would pass for theirs.
 */
export const forgetFormerCustomer = (): void => {
  SIGN_IN_DATA.forEach((key) => storage.User.removeItem(key));
  forgetTheirFinger();
  keepTheirAuthenticator();
  storage.User.setRights([]);
  storage.User.setProfilTiers({});
  const isReplaced = isSomebodyHere();
  const { authenticationUnderWay } = rootStore().authenticationNavigationStore;
  forgetCustomer({
    emptying: 'resetForNewcomer',
    isNextSigningIn: !isReplaced || authenticationUnderWay !== null,
  });
  if (isReplaced) {
    closeTheirPages();
  }
};

/** Their key opens their accounts. The next customer keeps theirs under an identifier of their own. */
const forgetTheirFinger = () => {
  BiometricApi.deleteBiometricsData().catch((error: Error) =>
    crashlytics.recordError(error, 'forgetFormerCustomer#deleteBiometricsData'),
  );
  storage.User.removeItem('idProfileBio');
};

/** It is theirs again when they come back: activating a phone anew takes a code by SMS. */
const keepTheirAuthenticator = () => {
  const { User } = storage;
  const formerCustomer = User.getItem('idStat');
  if (formerCustomer && User.getItem('seaId') && !User.getItem('seaIdOwner')) {
    User.setItem('seaIdOwner', formerCustomer);
  }
};

/**
 * The signed-in pages hold accounts and cards as parameters: they start again from the home page. What was opened over
 * them goes, up to the screen through which the next customer comes in.
 */
export const closeTheirPages = (): void => {
  if (!ReactNavigationHelper.isReady()) {
    return;
  }
  ReactNavigationHelper.changeRootRoutes((routes) => {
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

const isSignedInSection = ({ name }: { name: string }) => name === Routes.MainAppSection;

const WAYS_IN: ReadonlySet<string> = new Set([
  Routes.AppEntryLoading,
  Routes.SessionAwareRedirect,
  Routes.AccountDetailsRedirect,
  Routes.App2AppWebView,
  ...Object.values(MultiProfileRoutes),
]);

const isWayIn = (route: { name: string }) => AuthNavigationHelper.isSignIn(route) || WAYS_IN.has(route.name);
