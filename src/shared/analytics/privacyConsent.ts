import { TagManagerSdk, type LocalConsent } from '@zq/analytics';

/** What customers are asked about, purpose by purpose. */
export const PrivacyCat = {
  /** Advertising. */
  PRIVACY_CAT_1: 'PRIVACY_CAT_1',
  /** What the application needs to work: nobody is asked. */
  PRIVACY_CAT_2: 'PRIVACY_CAT_2',
  /** Videos of other companies. */
  PRIVACY_CAT_3: 'PRIVACY_CAT_3',
  /** Audience measurement. */
  PRIVACY_CAT_4: 'PRIVACY_CAT_4',
  /** The part of it that needs no consent, but can be refused. */
  PRIVACY_CAT_4A: 'PRIVACY_CAT_4A',
  /** Sharing on social networks. */
  PRIVACY_CAT_5: 'PRIVACY_CAT_5',
} as const;
export type PrivacyCat = keyof typeof PrivacyCat;

/** "1" where the customer accepts, "0" where they refuse. */
export type PrivacyConsent = Readonly<Record<PrivacyCat, string>>;

export const allRefusedPrivacy: PrivacyConsent = {
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_2: '1',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_4: '0',
  PRIVACY_CAT_4A: '1',
  PRIVACY_CAT_5: '0',
};

/** An answer for every purpose: one that was never given is a refusal. */
export const getUserPrivacyConsent = (stored: LocalConsent): PrivacyConsent => {
  const { PRIVACY_CAT_2 } = allRefusedPrivacy;
  const answers = Object.entries(allRefusedPrivacy).map(([category, refusal]) => [
    category,
    stored[category as PrivacyCat] ?? refusal,
  ]);
  return { ...(Object.fromEntries(answers) as PrivacyConsent), PRIVACY_CAT_2 };
};

/** Whoever asks goes on in any case: consent that can't be read was not given. */
export const isUserHasAcceptedPrivacyCategory = async (category: PrivacyCat): Promise<boolean> => {
  try {
    return getUserPrivacyConsent(await TagManagerSdk.getLocalConsent())[category] === '1';
  } catch {
    return false;
  }
};

/** Whether the customer lets us measure what they do. */
export const isUserHasAcceptedAnalyticsPrivacy = (): Promise<boolean> =>
  isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4');

/** Whether advertisers may learn which of their advertisements brought the customer. */
export const isUserHasAcceptedAdjustCookies = async (): Promise<boolean> =>
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_1')) &&
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4'));
