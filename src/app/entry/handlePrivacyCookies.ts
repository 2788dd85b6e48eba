import { TagManagerSdk } from '@zq/analytics';
import { ENV } from '@zq/core';
import { cookies, crashlytics } from '@zq/platform';

/** Sites on which the bank's pages read the customer's consent. */
const privacyCookiesConfigs = () => [
  { url: ENV.zqSiteBaseUrl },
  { url: ENV.zqWebsiteBaseUrl, domain: process.env.EXPO_PUBLIC_WEBSITE_COOKIE_DOMAIN },
];

/**
 * Writes the customer's consent for the bank's pages. A failure is only recorded, because a customer who
 * follows a notification must still reach its place.
 */
export const handlePrivacyCookies = async (): Promise<void> => {
  try {
    if (await TagManagerSdk.isConsentAlreadyGiven()) {
      await Promise.all(privacyCookiesConfigs().map(({ url, domain }) => setTcPrivacyCookies(url, domain)));
    }
  } catch (error) {
    crashlytics.recordError(error, 'handlePrivacyCookies');
  }
};

const setTcPrivacyCookies = async (url: string, domain?: string): Promise<void> => {
  const consent = (await TagManagerSdk.getConsentCookies(domain)) ?? [];
  await Promise.all(consent.map((cookie) => cookies.write(url, cookie)));
};
