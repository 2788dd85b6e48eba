import { ENV, encodeParameters, prependUrlSlashIfNecessary } from '@zq/core';
import type { WebViewSource } from '@zq/platform';

/**
 * Returns a whole address as it is. Anything else counts as a path on the bank's site, and can't lead to
 * another site.
 */
export const buildUrl = (address?: string): string => {
  if (!address) {
    return '';
  }
  return /^https?:/i.test(address) ? address : ENV.zqSiteBaseUrl + prependUrlSlashIfNecessary(address);
};

/** Returns the request for a page. The fields are in the body of a POST, and otherwise in the address. */
export const webViewSourceBuilder = (
  address?: string,
  method?: string,
  fields?: object | null,
): WebViewSource => {
  const uri = buildUrl(address);
  const encoded = encodeParameters(fields ?? {}, 'indices');
  if (method === 'POST') {
    return { uri, method, body: encoded };
  }
  const separator = uri.includes('?') ? '&' : '?';
  return { uri: uri && encoded ? uri + separator + encoded : uri, method: 'GET' };
};
