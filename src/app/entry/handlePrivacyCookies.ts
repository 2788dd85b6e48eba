import { TagManagerSdk } from '@zq/analytics';
import { ENV } from '@zq/core';
import { cookies, crashlytics } from '@zq/platform';

/** Where the bank's pages read what the customer consented to. */
const privacyCookiesConfigs = () => [
  { url: ENV.zqSiteBaseUrl },
  { url: ENV.zqWebsiteBaseUrl, domain: process.env.EXPO_PUBLIC_WEBSITE_COOKIE_DOMAIN },
];

/** The start goes on without them: whoever follows a notification must not lose its place over a cookie. */
export const handlePrivacyCookies = async (): Promise<void> => {
  try {
    if (await TagManagerSdk.isConsentAlreadyGiven()) {
      await Promise.all(privacyCookiesConfigs().map(({ url, domain }) => setTcPrivacyCookies(url, domain)));
    }
  } catch (error) {
    crashlytics.recordError(error as Error, 'handlePrivacyCookies');
  }
};

const setTcPrivacyCookies = async (url: string, domain?: string): Promise<void> => {
  const consent = (await TagManagerSdk.getConsentCookies(domain)) ?? [];
  await Promise.all(consent.map((cookie) => cookies.write(url, cookie)));
};
