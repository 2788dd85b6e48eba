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

/** Nobody accepts what they are not asked. */
const allAcceptedPrivacyFWE: PrivacyConsent = {
  ...allAcceptedPrivacy,
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_5: '0',
};

/** What "Tout accepter" means, by the application's name. */
export const allAcceptedConsent: { readonly [appName: string]: PrivacyConsent; default: PrivacyConsent } = {
  FWE: allAcceptedPrivacyFWE,
  default: allAcceptedPrivacy,
};

/** What the switches show until the stored consent is known. */
export const defaultPrivacy = allRefusedPrivacy;

export const getAppName = (): string => getAppType(ZQDeviceInfo.APP_ID);

export const getIsFWE = (): boolean => getAppName() === 'FWE';
