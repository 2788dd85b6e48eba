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

/** What the sign-in screen with the keypad is given. */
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

        // Comes with the keypad that the customer has just used, and has no place in the start of the application.
        const { VkAuthentService } = await import('@zq/authentication-virtual-keyboard');
        const request = {
          cible,
          cryptocvcs: crypto,
          codsec,
          userId: toNumberSent(userId),
          deviceUniqueId: await getUniqueId(),
          jeton: storage.User.getItem('authToken'),
          topCodeEtoile: rememberMe,
          topIdent: true,
          ...biometricProof,
        };
        const service = new VkAuthentService(`${siteBaseUrl}${prefix}`);
        const outcome = await signInAnybody(() => service.authenticate(request, { signal }));
        if (Either.isLeft(outcome)) {
          reportError(outcome.left);
        }
        return outcome;
      },
    })),
});

/** A masked number identifies nobody: the bank then knows the customer by the device token. */
const toNumberSent = (userId: string): string | undefined => {
  if (!isUserIdValid(userId)) {
    return undefined;
  }
  return storage.User.isDemoUser(userId) ? storage.User.getDemoUser(userId) : userId;
};

/**
 * With this proof the bank renews the customer's biometric token. Not for a customer who has just declined to use a
 * token that is still good.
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
    // The secret code must open the accounts also where the sensor fails.
    crashlytics.recordError(error as Error, 'vkAuthenticationTask#readBiometricProof');
    return {};
  }
};
