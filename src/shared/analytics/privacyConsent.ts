import { TagManagerSdk, type LocalConsent } from '@zq/analytics';

/** Purposes for which customers can give their consent. */
export const PrivacyCat = {
  /** Advertising. */
  PRIVACY_CAT_1: 'PRIVACY_CAT_1',
  /** Functions that the application needs to work. Customers can't refuse them. */
  PRIVACY_CAT_2: 'PRIVACY_CAT_2',
  /** Videos of other companies. */
  PRIVACY_CAT_3: 'PRIVACY_CAT_3',
  /** Audience measurement. */
  PRIVACY_CAT_4: 'PRIVACY_CAT_4',
  /** Part of the audience measurement that needs no consent, but can be refused. */
  PRIVACY_CAT_4A: 'PRIVACY_CAT_4A',
  /** Sharing on social networks. */
  PRIVACY_CAT_5: 'PRIVACY_CAT_5',
} as const;
export type PrivacyCat = keyof typeof PrivacyCat;

/** "1" if the customer accepts the purpose, "0" if they refuse it. */
export type PrivacyConsent = Readonly<Record<PrivacyCat, string>>;

export const allRefusedPrivacy: PrivacyConsent = {
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_2: '1',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_4: '0',
  PRIVACY_CAT_4A: '1',
  PRIVACY_CAT_5: '0',
};

/** Returns an answer for each purpose. Without an answer, the value of `allRefusedPrivacy` counts. */
export const getUserPrivacyConsent = (stored: LocalConsent): PrivacyConsent => {
  const { PRIVACY_CAT_2 } = allRefusedPrivacy;
  const answers = Object.entries(allRefusedPrivacy).map(([category, refusal]) => [
    category,
    stored[category as PrivacyCat] ?? refusal,
  ]);
  return { ...(Object.fromEntries(answers) as PrivacyConsent), PRIVACY_CAT_2 };
};

/** True if the customer accepts this purpose. A consent that can't be read counts as refused. */
export const isUserHasAcceptedPrivacyCategory = async (category: PrivacyCat): Promise<boolean> => {
  try {
    return getUserPrivacyConsent(await TagManagerSdk.getLocalConsent())[category] === '1';
  } catch {
    return false;
  }
};

/** True if the customer accepts audience measurement. */
export const isUserHasAcceptedAnalyticsPrivacy = (): Promise<boolean> =>
  isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4');

/** True if advertisers may learn which of their advertisements brought the customer. */
export const isUserHasAcceptedAdjustCookies = async (): Promise<boolean> =>
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_1')) &&
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4'));
