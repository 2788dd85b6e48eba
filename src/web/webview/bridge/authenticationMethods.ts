import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import type { StepUpDemand } from '@zq/core';
import { isSitePath } from '@/links/foreignPages';
import type { BridgeCall } from './BridgeCall';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';

/** Methods by which a page asks for a sign-in. */
export const authenticationMethods = {
  authentification: async ({ parameters, webview, signInUnderWay }) => {
    const demand = parameters.chgtnivauth as StepUpDemand | undefined;
    try {
      await sync(webview.syncCookiesFromWebView);
      const isSignedIn = hasOwnPrefix(demand) && (await signIn(signInUnderWay, demand));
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

/**
 * Starts a sign-in, or returns the one that is already running for this view. A second sign-in would replace
 * the first.
 */
const signIn = (underWay: BridgeCall['signInUnderWay'], chgtnivauth?: StepUpDemand): Promise<boolean> => {
  underWay.current ??= AuthenticationQueueManager.handleChgNivAuth({
    chgtnivauth,
    isAuthResponse: true,
  }).finally(() => {
    underWay.current = null;
  });
  return underWay.current;
};

/**
 * True if the prefix stays on the bank's site. It begins the address to which the secret code is sent, and a
 * host name in it would lead to another site.
 */
const hasOwnPrefix = (demand: StepUpDemand | undefined) => !demand?.prefix || isSitePath(demand.prefix);

/**
 * Copies cookies between pages and requests. An iPhone stores them separately, and needs a moment to write
 * them.
 */
const sync = async (copyCookies?: () => Promise<void>) => {
  if (copyCookies) {
    await copyCookies();
    await new Promise((resolve) => {
      setTimeout(resolve, 500);
    });
  }
};
