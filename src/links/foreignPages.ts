import { ENV, isSameOrigin } from '@zq/core';
import { isBankHost } from './bankHosts';
import { isWhitelisted } from './readPayload';
import { DEFAULT_PAYLOAD, EXTERNAL_URL, type RedirectPayload } from './redirectPayload';

/** Codes whose place shows the address that the payload names. */
const PAGE_CODES = new Set(['999', 'A2A', EXTERNAL_URL]);

/**
 * Anybody can write a link, and the application's pages may ask it for much: from a link only the bank's own pages
 * open there. Addresses that the bank lists open in the phone's browser, and no others at all.
 */
export const withoutForeignPage = (payload: RedirectPayload): RedirectPayload => {
  const { DEB_idview, DEB_url } = payload;
  if (!PAGE_CODES.has(DEB_idview) || (DEB_idview !== EXTERNAL_URL && isBankPage(DEB_url))) {
    return payload;
  }
  return typeof DEB_url === 'string' && isWhitelisted(DEB_url)
    ? { ...payload, DEB_idview: EXTERNAL_URL }
    : DEFAULT_PAYLOAD;
};

/** Strict, because not every phone reads an odd address as this program would: no user names, no backslashes. */
const WHOLE_ADDRESS = /^https:\/\/([a-z\d.-]+)(?::\d+)?(?:[/?#]|$)/i;
const PATH = /^\/(?![/\\\s])/;

/** Behind the address of a site it leads nowhere else. */
export const isSitePath = (text: string): boolean => PATH.test(text);

/** A path of the bank's site, or an https address on its domains. */
export const isBankPage = (address: unknown): address is string =>
  typeof address === 'string' && (isSitePath(address) || isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? ''));

/** Whether a whole address is one of the bank's own, on its domains or on the sites of this build. */
export const isBankSite = (address: string): boolean =>
  isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? '') || sites().some((site) => isSameOrigin(address, site));

/** Read each time: a demo customer changes the site. */
const sites = () => [ENV.zqSiteBaseUrl, ENV.zqWebsiteBaseUrl, ENV.zqStaticsBaseUrl];
