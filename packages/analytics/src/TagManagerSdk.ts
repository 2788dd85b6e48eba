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

/** "1" for yes, "0" for no, or null if the customer has never answered. */
export type LocalConsent = Record<(typeof CONSENT_CATEGORIES)[number], string | null>;

const variable = (name: string) => (): Promise<string> => tagManager.getPredefinedVariable(name);

type Consent = Parameters<typeof tagManager.saveConsent>[0];

/**
 * Answer that the SDK hasn't stored yet, or couldn't store. It counts until the program ends, so that no
 * older answer is used.
 */
let unsaved: Consent | undefined;

/** The application's only access to the tag-management SDK. */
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

  saveConsent: async (consent: Consent): Promise<void> => {
    unsaved = consent;
    await tagManager.saveConsent(consent);
    if (unsaved === consent) {
      unsaved = undefined;
    }
  },

  getAcceptedCategories: async (): Promise<string[]> =>
    unsaved
      ? Object.keys(unsaved).filter((name) => unsaved?.[name] === '1')
      : tagManager.getAcceptedCategories(),

  getLocalConsent: async (): Promise<LocalConsent> => {
    const answers = await Promise.all(
      CONSENT_CATEGORIES.map(async (name) => unsaved?.[name] ?? tagManager.retrieveInfo(name)),
    );
    return Object.fromEntries(
      CONSENT_CATEGORIES.map((name, index) => [name, answers[index]]),
    ) as LocalConsent;
  },

  /**
   * Returns the cookies that tell the bank's pages what the customer has accepted. Null if the customer
   * hasn't answered yet.
   */
  getConsentCookies: async (domain?: string): Promise<Cookie[] | null> => {
    if (!(await tagManager.isConsentAlreadyGiven())) {
      return null;
    }
    const [sdkId, version, acceptedCategories, savedAt] = await Promise.all([
      TagManagerSdk.getTcSdkId(),
      tagManager.getConsentVersion(),
      TagManagerSdk.getAcceptedCategories(),
      tagManager.getLastTimeConsentWasSaved(),
    ]);
    return buildConsentCookies({ sdkId, version, acceptedCategories, savedAt }, domain);
  },
};
