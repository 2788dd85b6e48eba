import { Base64, decodeQuery } from '@zq/core';
import { getExternalUrlPatternWhitelistRemoteConfig } from '@/shared/remote-config';
import { isAppLinkHost, isBankHost, isCustomerSiteHost, universalLinkRegex } from './bankHosts';
import {
  DEFAULT_PAYLOAD,
  EXTERNAL_URL,
  isValidRedirectPayload,
  type RedirectPayload,
} from './redirectPayload';

/**
 * True unless a link is much longer than the bank's own, which have a few thousand characters at most.
 * Strangers can write longer ones, and phones need a second or more to read them.
 */
export const isOfUsualLength = (link: string): boolean => link.length <= 20_000;

/** Returns the payload that an address contains or stands for, or the default payload if it can't be read. */
export const extractPayloadFromURL = (url: string): RedirectPayload => {
  try {
    return /^https?:\/\//i.test(url) ? readWebLink(url) : readSchemeLink(url);
  } catch {
    return DEFAULT_PAYLOAD;
  }
};

/**
 * Returns the place in the application that a tracking link names, and the web address for the analytics.
 * Returns null for any other link.
 */
export const extractURLappLinkTrack = (url: string): { appLink: RedirectPayload; webLink: string } | null => {
  if (!universalLinkRegex.test(url)) {
    return null;
  }
  try {
    const { b64e4000_applink: place, cl2000_weblink: webLink } = decodeQuery(new URL(url).search.slice(1));
    return typeof place === 'string' && typeof webLink === 'string'
      ? { appLink: parseBase64Payload(place), webLink }
      : null;
  } catch {
    return null;
  }
};

/** True if the bank allows links to this address. It opens outside the application. */
export const isWhitelisted = (url: string): boolean =>
  /^https?:\/\/[a-z\d.-]+\.[a-z]{2,}(?::\d+)?(?:[/?#]|$)/i.test(url) &&
  getExternalUrlPatternWhitelistRemoteConfig().some((pattern) => {
    try {
      return new RegExp(pattern).test(url);
    } catch {
      return false;
    }
  });

const readWebLink = (url: string): RedirectPayload => {
  const { hostname, pathname, search, hash } = new URL(url);
  const query = decodeQuery(search.slice(1));
  if (isAppLinkHost(hostname) && /^\/redirect/i.test(pathname)) {
    return parseBase64Payload(query.payload as string);
  }
  if (isCustomerSiteHost(hostname)) {
    return readWeroLink(query) ?? pageOfAnotherApplication(pathname + search + hash);
  }
  if (isBankHost(hostname)) {
    return pageOfAnotherApplication(url);
  }
  return isWhitelisted(url) ? { DEB_idview: EXTERNAL_URL, DEB_url: url } : DEFAULT_PAYLOAD;
};

const SCHEME_LINK = /^[a-z]+:\/\/([a-z\d+/]*={0,2})(?:\?(.*))?$/i;

const readSchemeLink = (url: string): RedirectPayload => {
  const [, base64, query = ''] = SCHEME_LINK.exec(url) ?? [];
  return parseBase64Payload(base64, query);
};

const WALLET_CARD_PAGE = '/icd/gkb/enrol-carte-ident.html';

const parseBase64Payload = (base64: string, query = ''): RedirectPayload => {
  const payload: unknown = base64 ? JSON.parse(Base64.decode(base64)) : undefined;
  if (!isValidRedirectPayload(payload)) {
    throw new Error('A link has no payload that names a place');
  }
  return payload.DEB_url === WALLET_CARD_PAGE
    ? (readWalletLink(decodeQuery(query)) ?? DEFAULT_PAYLOAD)
    : payload;
};

type Query = ReturnType<typeof decodeQuery>;

/** Returns the place where the customer confirms a card that was added to the phone's wallet. */
const readWalletLink = ({ passTypeIdentifier, serialNumber }: Query): RedirectPayload | undefined =>
  passTypeIdentifier && serialNumber
    ? { DEB_idview: 'APPLE_PASS_INAPP_VERIF', DEB_viewParams: { passSerialNumber: serialNumber } }
    : undefined;

const pageSettings = {
  DEB_typeRequest: 'GET',
  DEB_withNavigationControls: true,
  DEB_back: 'appelant',
} as const;

const readWeroLink = (query: Query): RedirectPayload | undefined => {
  if (query.src !== 'wero') {
    return undefined;
  }
  return query['wero-url'] && query['wero-uc'] === 'share'
    ? { ...pageSettings, DEB_idview: 'SRW', DEB_viewParams: { url: query['wero-url'] } }
    : { ...pageSettings, DEB_idview: 'HWE' };
};

const pageOfAnotherApplication = (url: string): RedirectPayload => ({
  ...pageSettings,
  DEB_idview: 'A2A',
  DEB_url: url,
});
