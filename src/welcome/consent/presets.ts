import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { allRefusedPrivacy, type PrivacyConsent } from '@/shared/analytics';

const allAcceptedPrivacy: PrivacyConsent = {
  PRIVACY_CAT_1: '1',
  PRIVACY_CAT_2: '1',
  PRIVACY_CAT_3: '1',
  PRIVACY_CAT_4: '1',
  PRIVACY_CAT_4A: '1',
  PRIVACY_CAT_5: '1',
};

/**
 * Consent for FWE, another application of the bank. It doesn't ask about these three purposes (`hidden` in
 * `purposes.ts`), so they count as refused.
 */
const allAcceptedPrivacyFWE: PrivacyConsent = {
  ...allAcceptedPrivacy,
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_5: '0',
};

/** Consent that "Tout accepter" saves, by the name of the application. */
export const allAcceptedConsent: { readonly [appName: string]: PrivacyConsent; default: PrivacyConsent } = {
  FWE: allAcceptedPrivacyFWE,
  default: allAcceptedPrivacy,
};

/** Consent that the switches show until the stored one is read, or if it can't be read. */
export const defaultPrivacy = allRefusedPrivacy;

export const getAppName = (): string => getAppType(ZQDeviceInfo.APP_ID);

export const getIsFWE = (): boolean => getAppName() === 'FWE';
