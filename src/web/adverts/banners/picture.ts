import { prependUrlSlashIfNecessary, useSDKContext } from '@zq/core';

/** Where the bank's site has the picture of an advert. */
export const pictureAddress = (siteBaseUrl = '', path = ''): string =>
  siteBaseUrl + prependUrlSlashIfNecessary(path);

/** Pictures are asked for in the application's name. */
export const usePicture = (uri: string) => {
  const { userAgent, acceptLanguage } = useSDKContext();
  return { uri, headers: { 'User-Agent': userAgent, 'Accept-Language': acceptLanguage } };
};
