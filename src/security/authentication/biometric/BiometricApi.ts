import { storage } from '@zq/core';
import { biometrics } from '@zq/platform';

/** What the bank says of the customer's biometric token, in the answer to a sign-in for example. */
export type BiometricTokenBlock = {
  status: string;
  token?: string | null;
  metadata?: { exp_date?: number | string | null } | null;
};

/** The bank no longer accepts the customer's consent, or this device. */
const REFUSED = ['pdc_expired', 'pdc_invalid', 'pdc_obsolete', 'forbidden_client', 'forbidden_terminal'];

/** The device keeps one token for each customer who signed in on it. */
const profileId = () => storage.User.getItem('idProfileBio', '');

/** Biometric sign-in of the present customer: their token behind the system's prompt, and what is stored beside it. */
export const BiometricApi = {
  isBiometryAvailable: () => biometrics.biometryAvailability(),
  isBiometryRegistred: () => biometrics.biometryRegistred(),
  getBiometricSupportedType: () => biometrics.biometricSupportedType(),
  getBioHashDatabase: () => biometrics.getBioHashDatabase(),

  /** Shows the system's prompt and gives the token; rejects with a `BiometricFailure`. */
  authenticate: () => biometrics.authenticateByProfileId(profileId()),
  saveToken: (token: string) => biometrics.saveTokenByProfileId(token, profileId()),
  deleteToken: () => biometrics.deleteTokenByProfileId(profileId()),

  /** True when the token is kept. A refusal ends biometric sign-in on this device. */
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
      // Somebody else has taken the customer's place meanwhile.
      return false;
    }
    storage.User.setItem('tokenBioMetaData', JSON.stringify(metadata ?? {}));
    return true;
  },

  /** The customer's consent stays: a sign-in by secret code can bring a new token. */
  deleteTokenData: async (): Promise<void> => {
    storage.User.removeItem('tokenBioMetaData');
    await BiometricApi.deleteToken();
  },

  deleteConsentProof: (): void => storage.User.removeItem('jetonPDC'),

  deleteBiometricsData: async (): Promise<void> => {
    BiometricApi.deleteConsentProof();
    await BiometricApi.deleteTokenData();
  },

  /** In milliseconds; nothing while no expiry is known. */
  getTokenBioExpDate: (): number | null => {
    try {
      const { exp_date } = JSON.parse(storage.User.getItem('tokenBioMetaData') ?? '{}');
      return Number(exp_date) || null;
    } catch {
      return null;
    }
  },
};
