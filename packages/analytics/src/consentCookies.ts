/*
 * Turns a stored consent into four cookies for the bank's pages. The accepted categories are first
 * reduced to bare numbers, without the exempt ones, and these feed two of the values. Values with
 * free content are percent-encoded here, before each becomes a cookie with a shared path and
 * lifetime.
 */
import type { Cookie } from '@zq/platform';

const LIFETIME_IN_MONTHS = 6;
const PREFIX = 'PRIVACY_CAT_';
/** Category that the service can't work without, so customers aren't asked about it. */
const EXEMPT_CATEGORY = '2';
const EXEMPT_ANALYTICS = `${PREFIX}4A`;

export type GivenConsent = {
  sdkId: string;
  version: string;
  acceptedCategories: string[];
  savedAt: number;
};

/** Returns the customer's consent as the cookies that the bank's web pages read. */
export const buildConsentCookies = (consent: GivenConsent, domain?: string): Cookie[] => {
  const { sdkId, version, acceptedCategories, savedAt } = consent;
  // `PRIVACY_CAT_1`, `_2`, `_3` and `_4A` become `1` and `3`.
  const numbers = acceptedCategories
    .filter((category) => category !== EXEMPT_ANALYTICS)
    .map((category) => category.replace(PREFIX, ''))
    .filter((number) => number !== EXEMPT_CATEGORY);
  const isExemptionAccepted = acceptedCategories.includes(EXEMPT_ANALYTICS);
  // The last value is negated: accepting the exemption gives `atinternet_false`.
  const values = {
    TC_SDK_ID: encodeURIComponent(sdkId),
    TC_PRIVACY: createTcPrivacyCookieValue(version, numbers, [EXEMPT_CATEGORY], savedAt),
    TC_PRIVACY_CENTER: createTcPrivacyCenterCookieValue(numbers),
    TC_PRIVACY_EXEMPT_OUT: `atinternet_${!isExemptionAccepted}`,
  };
  return Object.entries(values).map(([name, value]) =>
    createCookie({ name, value, domain, cookieExpirationInMonths: LIFETIME_IN_MONTHS }),
  );
};

/**
 * Version 5 with 1 and 3 accepted gives `5|1,3|2|0` before encoding, if `savedAt` is 0.
 */
const createTcPrivacyCookieValue = (version: string, accepted: string[], exempt: string[], savedAt: number) =>
  encodeURIComponent([version, accepted.join(','), exempt.join(','), savedAt].join('|'));

const createTcPrivacyCenterCookieValue = (accepted: string[]) => encodeURIComponent(accepted.join(','));

type CookieParts = { name: string; value: string; domain?: string; cookieExpirationInMonths: number };

const createCookie = ({ cookieExpirationInMonths, ...cookie }: CookieParts): Cookie => {
  // The lifetime counts from now, not from `savedAt`, so each call renews it.
  const expires = new Date();
  expires.setMonth(expires.getMonth() + cookieExpirationInMonths);
  return { ...cookie, path: '/', expires: expires.toISOString() };
};
