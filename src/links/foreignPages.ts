import { ENV, encodeQuery, isSameOrigin } from '@zq/core';
import { isBankHost } from './bankHosts';

/**
 * Matches a full https address. User names and backslashes are refused, because phones read such addresses in
 * different ways.
 */
const WHOLE_ADDRESS = /^https:\/\/([a-z\d.-]+)(?::\d+)?(?:[/?#]|$)/i;
const PATH = /^\/(?![/\\\s])/;

/** True if the text still leads to the same site when it is added to the site's address. */
export const isSitePath = (text: string): boolean => PATH.test(text);

/** True for a path on the bank's site, or for an https address on its domains. */
export const isBankPage = (address: unknown): address is string =>
  typeof address === 'string' && (isSitePath(address) || isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? ''));

/**
 * True if a link may open this address as a page of the bank. Services are refused, because they act as soon
 * as they are requested.
 *
 * The page for tracking links can lead to any address. It only opens in a screen that checks each page before
 * it loads (`isGuarded`). A busy phone doesn't wait for that check, so even there neither the address nor the
 * `fields` that are added to it may name a service.
 */
export const isPageForLinks = (address: unknown, isGuarded = false, fields?: unknown): address is string =>
  isBankPage(address) &&
  !isService(address) &&
  (!/redirect-public/i.test(pathOf(address)) ||
    (isGuarded && !SERVICE.test(asRead(address + encodeQuery({ fields })))));

/** True if the address names a service, which acts as soon as it is requested. */
export const isService = (address: string): boolean => SERVICE.test(pathOf(address));

const SERVICE = /\.json/i;

const pathOf = (address: string) => asRead(address.replace(/[?#].*$/s, ''));

/**
 * Returns the text as a server reads it. Letters are decoded, however often they were escaped, and the
 * characters that browsers drop are removed.
 */
const asRead = (text: string) =>
  text
    .replaceAll(/%(?:25)*([0-7][\da-f])/gi, (_, code: string) =>
      String.fromCodePoint(Number.parseInt(code, 16)),
    )
    .replaceAll(/[\t\n\r]/g, '');

/** True if a full address is on the bank's domains or on a site of this build. */
export const isBankSite = (address: string): boolean =>
  isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? '') || isSiteOfBuild(address);

/**
 * True if the address is on a site that serves the application itself. The sites are read each time, because
 * a demo customer changes them.
 */
export const isSiteOfBuild = (address: string): boolean =>
  [ENV.zqSiteBaseUrl, ENV.zqWebsiteBaseUrl, ENV.zqStaticsBaseUrl].some((site) => isSameOrigin(address, site));
