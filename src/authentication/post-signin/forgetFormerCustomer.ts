import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper, storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { forgetCustomer } from '@/entry/forgetCustomer';
import { Routes } from '@/navigation/routes';
import { rootStore } from '@/store/access';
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
] as const;

/**
 * Somebody else signs in where a customer did not sign out, for example when the session had ended. The bank leaves
 * out what a customer does not have, so whatever stayed here would pass for theirs.
 */
export const forgetFormerCustomer = (): void => {
  SIGN_IN_DATA.forEach((key) => storage.User.removeItem(key));
  forgetTheirFinger();
  keepTheirAuthenticator();
  storage.User.setRights([]);
  storage.User.setProfilTiers({});
  const { authenticationUnderWay } = rootStore().authenticationNavigationStore;
  forgetCustomer({ emptying: 'resetForNewcomer', isNextSigningIn: authenticationUnderWay !== null });
  closeTheirPages();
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

/** The signed-in pages hold accounts and cards as parameters: they start again from the home page. */
export const closeTheirPages = () => {
  const root = ReactNavigationHelper.isReady() && ReactNavigationHelper.navigationRef.getRootState();
  if (root && root.routes.some(isSignedInSection)) {
    const routes = root.routes.map((route) => (isSignedInSection(route) ? { name: route.name } : route));
    const reset = CommonActions.reset({ ...root, routes });
    ReactNavigationHelper.dispatch({ ...reset, target: root.key });
  }
};

const isSignedInSection = ({ name }: { name: string }) => name === Routes.MainAppSection;
