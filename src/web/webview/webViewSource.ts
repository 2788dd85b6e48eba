import { ENV, encodeParameters, prependUrlSlashIfNecessary } from '@zq/core';
import type { WebViewSource } from '@zq/platform';

/** Whole addresses stay as they are. Anything else is a path on the bank's site, and can't make another site of it. */
export const buildUrl = (address?: string): string => {
  if (!address) {
    return '';
  }
  return /^https?:/i.test(address) ? address : ENV.zqSiteBaseUrl + prependUrlSlashIfNecessary(address);
};

/** Fields travel in the body of a post, else in the address. */
export const webViewSourceBuilder = (
  address?: string,
  method?: string,
  fields: object = {},
): WebViewSource => {
  const uri = buildUrl(address);
  const encoded = encodeParameters(fields, 'indices');
  if (method === 'POST') {
    return { uri, method, body: encoded };
  }
  const separator = uri.includes('?') ? '&' : '?';
  return { uri: encoded ? uri + separator + encoded : uri, method: 'GET' };
};
