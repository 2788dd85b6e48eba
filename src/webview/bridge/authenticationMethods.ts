import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import type { StepUpDemand } from '@zq/core';
import { isSitePath } from '@/deep-links/foreignPages';
import type { BridgeMethods } from './methodNames';
import { callPage } from './callPage';

/** Sign-ins that a page asks for. */
export const authenticationMethods = {
  authentification: async ({ parameters, webview }) => {
    const demand = parameters.chgtnivauth as StepUpDemand | undefined;
    try {
      await sync(webview.syncCookiesFromWebView);
      const isSignedIn =
        hasOwnPrefix(demand) &&
        (await AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth: demand, isAuthResponse: true }));
      await sync(webview.syncCookiesToWebView);
      if (isSignedIn) {
        AuthNavigationHelper.reset();
      }
      callPage(webview, isSignedIn ? 'authentificationReussie' : 'authentificationEchec');
    } catch {
      webview.goBack();
    }
  },
} satisfies BridgeMethods;

/** The secret code is sent to the address that begins so: with a host name in it, that would be another site's. */
const hasOwnPrefix = (demand: StepUpDemand | undefined) => !demand?.prefix || isSitePath(demand.prefix);

/** An iPhone keeps the cookies of pages and of requests apart, and takes a moment to write them. */
const sync = async (copyCookies?: () => Promise<void>) => {
  if (copyCookies) {
    await copyCookies();
    await new Promise((resolve) => {
      setTimeout(resolve, 500);
    });
  }
};
