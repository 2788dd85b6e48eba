import { prependUrlSlashIfNecessary, useSDKContext } from '@zq/core';

/** Returns the address of an advert's picture on the bank's site. */
export const pictureAddress = (siteBaseUrl = '', path = ''): string =>
  siteBaseUrl + prependUrlSlashIfNecessary(path);

/** Returns a picture whose request carries the application's user agent and language. */
export const usePicture = (uri: string) => {
  const { userAgent, acceptLanguage } = useSDKContext();
  return { uri, headers: { 'User-Agent': userAgent, 'Accept-Language': acceptLanguage } };
};
