import {
  EctLogger,
  handleAuthenticationErrorWithTag,
  openSignInScreen,
  type AuthenticationTask,
  type SignInScreenParameters,
} from '@zq/authentication';
import { Either, isDateExpired, storage, type ServerAnswer } from '@zq/core';
import { deleteUserStorageItemForAllProfile } from '@zq/multi-profile';
import { crashlytics, getUniqueId, type BiometricFailure } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { BiometricApi, biometricModule } from '../biometric/BiometricApi';
import { BiometricService } from '../biometric/BiometricService';
import {
  CancelBiometricAuthError,
  ExpiredKtokenError,
  KtokenTechnicalError,
  SecurityError,
  type KtokenError,
} from '../biometric/errors';

/** Parameters of the screen for the sign-in by biometrics. */
export type BiometricAuthenticationParameters = SignInScreenParameters & {
  performAuthentication: () => Promise<Either<Error, ServerAnswer>>;
};

const ORIGIN = 'biometricAuthenticationTask#performAuthentication';
const reportError = handleAuthenticationErrorWithTag('[BIO_Auth]');

/** Sign-in by biometrics, with a key that the phone releases only to its owner. */
export const biometricAuthenticationTask = (siteBaseUrl: string): AuthenticationTask => ({
  type_proc: 'authbio',
  module: biometricModule,

  isAvailable: async () =>
    Boolean(storage.User.getItem('jetonPDC')) &&
    Boolean(storage.User.getItem('tokenBioMetaData')) &&
    // If the sensor fails, the customer can still use the other procedures.
    BiometricApi.isBiometryAvailable().catch(() => false),

  start: ({ chgtnivauth: { cible, prefix = '' }, ...run }) =>
    openSignInScreen<BiometricAuthenticationParameters>(Routes.BiometricAuthentication, run, (signal) => ({
      performAuthentication: async () => {
        const unusable = findUnusableToken();
        if (unusable) {
          await forget('token');
          return Either.left(unusable);
        }
        const key = await askForKey();
        if (Either.isLeft(key)) {
          return key;
        }
        const signIn = {
          cible,
          ktoken_bio: key.right,
          deviceUniqueId: await getUniqueId(),
          profil_id: storage.User.getItem('profilId'),
        };
        const outcome = await new BiometricService(`${siteBaseUrl}${prefix}`).authenticate(signIn, {
          signal,
        });
        if (Either.isLeft(outcome)) {
          await forget((outcome.left as Partial<KtokenError>).lost);
          reportError(outcome.left);
          crashlytics.recordError(outcome.left, ORIGIN);
        }
        return outcome;
      },
    })),
});

/**
 * Returns an error if the stored token can't be used, so that the customer isn't asked
 * for their finger in vain.
 */
const findUnusableToken = (): KtokenError | undefined => {
  const expiry = BiometricApi.getTokenBioExpDate();
  if (!storage.User.getItem('idProfileBio') && expiry === null) {
    return new KtokenTechnicalError('Profile id not set');
  }
  if (expiry !== null && isDateExpired(new Date(expiry))) {
    return new ExpiredKtokenError();
  }
  return undefined;
};

/**
 * Deletes what is no longer valid. The application forgets the token at once, even if the device fails to
 * delete the token itself.
 */
const forget = async (lost: KtokenError['lost'] = 'nothing') => {
  const deletions = {
    nothing: async () => {},
    token: BiometricApi.deleteTokenData,
    everything: BiometricApi.deleteBiometricsData,
  };
  await deletions[lost]().catch((error: Error) => crashlytics.recordError(error, ORIGIN));
};

/** Codes for a customer who has cancelled, or was not recognised. Their token is still valid. */
const HARMLESS_CODES = ['cancelled', 'failure', 'other'];

/** Shows the system's prompt and returns the key. After a fault in the device, deletes its biometrics. */
const askForKey = async (): Promise<Either<KtokenError, string>> => {
  try {
    return Either.right(await BiometricApi.authenticate());
  } catch (thrown) {
    const { code, message } = (thrown ?? {}) as Partial<BiometricFailure>;
    if (!code || !message) {
      return Either.left(new SecurityError());
    }
    void EctLogger.info('biometric module error', { bio_error_code: code, bio_error_msg: message });
    crashlytics.recordError(new Error('biometric module error report'), ORIGIN);
    if (HARMLESS_CODES.includes(code)) {
      return Either.left(new CancelBiometricAuthError(code));
    }
    await forgetBiometricsOfDevice();
    return Either.left(new SecurityError(code));
  }
};

/** Deletes the token and all consents: a fault in the device's biometrics concerns all its customers. */
const forgetBiometricsOfDevice = async () => {
  void EctLogger.warn('biometric module error - deleteBiometricsData');
  await forget('everything');
  if (storage.User.getItem('profilId')) {
    await deleteUserStorageItemForAllProfile('jetonPDC');
  }
};
