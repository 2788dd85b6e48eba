import { storage } from '@zq/core';
import { biometrics, inTime } from '@zq/platform';

/** Data about the customer's biometric token, for example in the answer to a sign-in. */
export type BiometricTokenBlock = {
  status: string;
  token?: string | null;
  metadata?: { exp_date?: number | string | null } | null;
};

/** Statuses that mean that the bank no longer accepts the customer's consent, or this device. */
const REFUSED = ['pdc_expired', 'pdc_invalid', 'pdc_obsolete', 'forbidden_client', 'forbidden_terminal'];

/** Module of the phone that reads fingerprints and faces. Without it, customers use their secret code. */
export const biometricModule = { name: 'The module for biometrics', limitInMs: 10_000 };

/**
 * Returns the module's answer, or rejects if it stays silent. A customer who has typed their secret code must
 * get in without it. Not for questions that the customer answers, because they may take their time.
 */
const soon = <Answer>(answer: Promise<Answer>) =>
  inTime(answer, biometricModule.limitInMs, biometricModule.name);

/** Returns the identifier of the customer's token. The device keeps one token for each customer. */
const profileId = () => storage.User.getItem('idProfileBio', '');

/**
 * Access to the present customer's biometric token, which the system protects, and to
 * the data stored with it.
 */
export const BiometricApi = {
  isBiometryAvailable: () => biometrics.biometryAvailability(),
  isBiometryRegistred: () => biometrics.biometryRegistred(),
  getBiometricSupportedType: () => biometrics.biometricSupportedType(),
  getBioHashDatabase: () => soon(biometrics.getBioHashDatabase()),

  /** Shows the system's prompt and returns the token. Rejects with a `BiometricFailure`. */
  authenticate: () => biometrics.authenticateByProfileId(profileId()),
  saveToken: (token: string) => soon(biometrics.saveTokenByProfileId(token, profileId())),
  deleteToken: () => soon(biometrics.deleteTokenByProfileId(profileId())),

  /**
   * Stores the token, and returns true if that has worked. A refusal of the bank ends the sign-in by
   * biometrics on this device.
   */
  saveTokenBioDatas: async ({ status, token, metadata }: BiometricTokenBlock): Promise<boolean> => {
    if (REFUSED.includes(status)) {
      void BiometricApi.deleteBiometricsData().catch(() => {});
    }
    if (status !== 'ok' || !token) {
      return false;
    }
    const owner = profileId();
    try {
      await BiometricApi.saveToken(token);
    } catch {
      return false;
    }
    if (owner !== profileId()) {
      // Another customer has taken over meanwhile.
      return false;
    }
    storage.User.setItem('tokenBioMetaData', JSON.stringify(metadata ?? {}));
    return true;
  },

  /**
   * Deletes the token. The customer's consent stays, so that a sign-in by secret code can bring a new token.
   */
  deleteTokenData: async (): Promise<void> => {
    storage.User.removeItem('tokenBioMetaData');
    await BiometricApi.deleteToken();
  },

  deleteConsentProof: (): void => storage.User.removeItem('jetonPDC'),

  deleteBiometricsData: async (): Promise<void> => {
    BiometricApi.deleteConsentProof();
    await BiometricApi.deleteTokenData();
  },

  /** Returns the time at which the token expires, in milliseconds, or null if it is unknown. */
  getTokenBioExpDate: (): number | null => {
    try {
      const { exp_date } = JSON.parse(storage.User.getItem('tokenBioMetaData') ?? '{}');
      return Number(exp_date) || null;
    } catch {
      return null;
    }
  },
};
