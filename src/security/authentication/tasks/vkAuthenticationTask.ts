import {
  handleAuthenticationErrorWithTag,
  isUserIdValid,
  openSignInScreen,
  type AuthenticationTask,
  type SignInScreenParameters,
} from '@zq/authentication';
import type { VkCredentials } from '@zq/authentication-virtual-keyboard';
import { Either, storage, type ServerAnswer } from '@zq/core';
import { crashlytics, getUniqueId } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { BiometricApi } from '../biometric/BiometricApi';
import { signInAnybody } from '../post-signin/handleSasData';
import { keepRememberMe } from './keepRememberMe';

/** Parameters of the sign-in screen with the keypad. */
export type VkAuthenticationParameters = SignInScreenParameters & {
  performAuthentication: (credentials: VkCredentials) => Promise<Either<Error, ServerAnswer>>;
  authServicePrefix?: string;
};

const reportError = handleAuthenticationErrorWithTag('[VK_Auth]');

/** Sign-in by customer number and secret code. */
export const vkAuthenticationTask = (siteBaseUrl: string): AuthenticationTask => ({
  type_proc: 'authniv2',

  isAvailable: async () => true,

  start: ({ chgtnivauth: { cible, prefix = '' }, lastCanceledProcedureType, ...run }) =>
    openSignInScreen<VkAuthenticationParameters>(Routes.VKAuthentication, run, (signal) => ({
      authServicePrefix: prefix,

      performAuthentication: async ({ userId, rememberMe, crypto, codsec }) => {
        const biometricProof = await readBiometricProof(lastCanceledProcedureType);
        keepRememberMe(rememberMe);

        // The start of the application doesn't need this package. The keypad has loaded it by now.
        const { VkAuthentService } = await import('@zq/authentication-virtual-keyboard');
        const numberSent = toNumberSent(userId);
        const request = {
          cible,
          cryptocvcs: crypto,
          codsec,
          userId: numberSent,
          deviceUniqueId: await getUniqueId(),
          jeton: storage.User.getItem('authToken'),
          topCodeEtoile: rememberMe,
          topIdent: true,
          ...biometricProof,
        };
        const service = new VkAuthentService(`${siteBaseUrl}${prefix}`);
        const outcome = await signInAnybody(
          () => service.authenticate(request, { signal }),
          numberSent === undefined,
        );
        if (Either.isLeft(outcome)) {
          reportError(outcome.left);
        }
        return outcome;
      },
    })),
});

/**
 * Returns the customer number to send. For a masked one, returns undefined: the device
 * token then identifies them.
 */
const toNumberSent = (userId: string): string | undefined => {
  if (!isUserIdValid(userId)) {
    return undefined;
  }
  return storage.User.isDemoUser(userId) ? storage.User.getDemoUser(userId) : userId;
};

/**
 * Returns the proof of consent with which the bank renews the customer's biometric token. Leaves it out if
 * the customer has just declined biometrics although their token is still valid.
 */
const readBiometricProof = async (lastCanceledProcedureType: string) => {
  const ktokenPdc = storage.User.getItem('jetonPDC');
  const hasDeclinedGoodToken =
    lastCanceledProcedureType === 'authbio' && (BiometricApi.getTokenBioExpDate() ?? 0) > Date.now();
  if (!ktokenPdc || hasDeclinedGoodToken) {
    return {};
  }
  try {
    return { ktokenPdc, bioHashDatabase: await BiometricApi.getBioHashDatabase() };
  } catch (error) {
    // A sensor that fails must not prevent the sign-in by secret code.
    crashlytics.recordError(error, 'vkAuthenticationTask#readBiometricProof');
    return {};
  }
};
