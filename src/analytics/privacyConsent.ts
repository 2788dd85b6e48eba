import { TagManagerSdk, type LocalConsent } from '@zq/analytics';

type PrivacyCategory = keyof LocalConsent;

/** Accepted until the customer says otherwise: what the service needs, and the audience measure exempt from consent. */
const ACCEPTED_BY_DEFAULT: PrivacyCategory[] = ['PRIVACY_CAT_2', 'PRIVACY_CAT_4A'];

export const isUserHasAcceptedPrivacyCategory = async (category: PrivacyCategory): Promise<boolean> => {
  const answer = (await TagManagerSdk.getLocalConsent())[category];
  return answer === null ? ACCEPTED_BY_DEFAULT.includes(category) : answer === '1';
};

/** Whether the customer lets us measure what they do. */
export const isUserHasAcceptedAnalyticsPrivacy = (): Promise<boolean> =>
  isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4');

/** Whether advertisers may learn which of their advertisements brought the customer. */
export const isUserHasAcceptedAdjustCookies = async (): Promise<boolean> =>
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_1')) &&
  (await isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4'));
