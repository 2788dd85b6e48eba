import { ENV, Fetcher, storage, type FetchRequest } from '@zq/core';

/**
 * A demo customer's number sends the rest of the run to the bank's test site. Nothing here waits: the next request
 * already goes there.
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
