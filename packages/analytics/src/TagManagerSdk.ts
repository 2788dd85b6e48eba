import { tagManager, type Cookie } from '@zq/platform';
import { buildConsentCookies } from './consentCookies';

const CONSENT_CATEGORIES = [
  'PRIVACY_CAT_1',
  'PRIVACY_CAT_2',
  'PRIVACY_CAT_3',
  'PRIVACY_CAT_4',
  'PRIVACY_CAT_4A',
  'PRIVACY_CAT_5',
] as const;

/** "1", "0", or null where nothing was ever answered. */
export type LocalConsent = Record<(typeof CONSENT_CATEGORIES)[number], string | null>;

const variable = (name: string) => (): Promise<string> => tagManager.getPredefinedVariable(name);

/** The application's single access to the tag-management SDK. */
export const TagManagerSdk = {
  ...tagManager,

  getLocalUniqueId: variable('#TC_UNIQUEID#'),
  getAdDeviceId: variable('#TC_IDFA#'),
  getIsFirstVisit: variable('#TC_IS_FIRST_VISIT#'),
  getDeviceBrand: variable('#TC_MANUFACTURER#'),
  getTcSdkId: variable('#TC_SDK_ID#'),
  getOSVersion: variable('#TC_SYSVERSION#'),
  getDeviceName: variable('#TC_MODEL_AND_VERSION#'),
  getAppVersion: variable('#TC_APPLICATION_VERSION#'),
  getAppBuild: variable('#TC_APPLICATION_BUILD#'),

  getLocalConsent: async (): Promise<LocalConsent> => {
    const answers = await Promise.all(CONSENT_CATEGORIES.map((name) => tagManager.retrieveInfo(name)));
    return Object.fromEntries(
      CONSENT_CATEGORIES.map((name, index) => [name, answers[index]]),
    ) as LocalConsent;
  },

  /** The cookies that tell the bank's pages of a domain what was consented to; nothing before consent was given. */
  getConsentCookies: async (domain?: string): Promise<Cookie[] | null> => {
    if (!(await tagManager.isConsentAlreadyGiven())) {
      return null;
    }
    const [sdkId, version, acceptedCategories, savedAt] = await Promise.all([
      TagManagerSdk.getTcSdkId(),
      tagManager.getConsentVersion(),
      tagManager.getAcceptedCategories(),
      tagManager.getLastTimeConsentWasSaved(),
    ]);
    return buildConsentCookies({ sdkId, version, acceptedCategories, savedAt }, domain);
  },
};
