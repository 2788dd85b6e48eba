import { storage } from '@zq/core';

/** What the bank says of the customer's biometric token in the answer to a sign-in. */
export type BiometricTokenBlock = {
  status: string;
  token?: string;
  metadata?: { exp_date?: number | string };
};

const REFUSED = ['pdc_expired', 'pdc_invalid', 'pdc_obsolete', 'forbidden_client', 'forbidden_terminal'];

/**
 * What signing in by secret code needs of biometric sign-in. No biometric token can be kept on the device yet, so a new
 * one is declined and there is no hash to give.
 */
export const BiometricApi = {
  getBioHashDatabase: async (): Promise<string | null> => null,

  /** In milliseconds; nothing while no expiry is known. */
  getTokenBioExpDate: (): number | null => {
    try {
      const { exp_date } = JSON.parse(storage.User.getItem('tokenBioMetaData') ?? '{}');
      return Number(exp_date) || null;
    } catch {
      return null;
    }
  },

  /** True when the token is kept; a refusal of the bank ends biometric sign-in on this device. */
  saveTokenBioDatas: async ({ status }: BiometricTokenBlock): Promise<boolean> => {
    if (REFUSED.includes(status)) {
      storage.User.removeItem('jetonPDC');
      storage.User.removeItem('tokenBioMetaData');
    }
    return false;
  },
};
