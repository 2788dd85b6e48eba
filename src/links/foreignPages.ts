import { ENV, encodeQuery, isSameOrigin } from '@zq/core';
import { isBankHost } from './bankHosts';

/** Strict, because not every phone reads an odd address as this program would: no user names, no backslashes. */
const WHOLE_ADDRESS = /^https:\/\/([a-z\d.-]+)(?::\d+)?(?:[/?#]|$)/i;
const PATH = /^\/(?![/\\\s])/;

/** Behind the address of a site it leads nowhere else. */
export const isSitePath = (text: string): boolean => PATH.test(text);

/** A path of the bank's site, or an https address on its domains. */
export const isBankPage = (address: unknown): address is string =>
  typeof address === 'string' && (isSitePath(address) || isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? ''));

/**
 * Whether a link may open this address as a page of the bank. The page for tracking links leads on to any address that its
 * own one names, so it needs a place that is guarded against that. A busy phone does not wait for that guard: what names a
 * service is not opened at all, be it in the `fields` that are added to the address.
 */
export const isPageForLinks = (address: unknown, isGuarded = false, fields?: unknown): address is string =>
  isBankPage(address) &&
  !isService(address) &&
  (!/redirect-public/i.test(pathOf(address)) ||
    (isGuarded && !SERVICE.test(asRead(address + encodeQuery({ fields })))));

/** A service does something by being asked. */
export const isService = (address: string): boolean => SERVICE.test(pathOf(address));

const SERVICE = /\.json/i;

const pathOf = (address: string) => asRead(address.replace(/[?#].*$/s, ''));

/** By a server: with escaped letters written out, however often they were escaped, and without what a browser drops. */
const asRead = (text: string) =>
  text
    .replaceAll(/%(?:25)*([0-7][\da-f])/gi, (_, code: string) =>
      String.fromCodePoint(Number.parseInt(code, 16)),
    )
    .replaceAll(/[\t\n\r]/g, '');

/** Whether a whole address is one of the bank's own, on its domains or on the sites of this build. */
export const isBankSite = (address: string): boolean =>
  isBankHost(WHOLE_ADDRESS.exec(address)?.[1] ?? '') || isSiteOfBuild(address);

/** The sites that serve the application itself. They are read each time: a demo customer changes them. */
export const isSiteOfBuild = (address: string): boolean =>
  [ENV.zqSiteBaseUrl, ENV.zqWebsiteBaseUrl, ENV.zqStaticsBaseUrl].some((site) => isSameOrigin(address, site));
