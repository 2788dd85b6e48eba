import { ENV, Fetcher, storage, type FetchRequest } from '@zq/core';

/**
 * Sends all further requests to the bank's test site if the number belongs to a demo customer. Must not wait
 * for anything, because the next request already has to go there.
 */
export const overrideConfigForDemoUsersIfNeeded = async (
  userId: string,
  setZqSiteBaseUrl: (baseUrl: string) => void,
): Promise<void> => {
  if (!storage.User.isDemoUser(userId)) {
    return;
  }
  setZqSiteBaseUrl(ENV.changeZqSiteBaseUrlForDemoUsers());
  Fetcher.overrideDefaultFetcher((request, options) =>
    fetch(replaceZqSiteBaseURLForDemoUsers(request), options),
  );
};

export const replaceZqSiteBaseURLForDemoUsers = (request: FetchRequest): FetchRequest =>
  typeof request === 'string' ? toTestSite(request) : new Request(toTestSite(request.url), request);

const toTestSite = (url: string) => url.replace(/^https?:\/\/[^/]+(?=\/)/i, () => ENV.zqSiteBaseUrl);
