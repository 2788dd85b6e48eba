import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import type { StepUpDemand } from '@zq/core';
import { isSitePath } from '@/links/foreignPages';
import type { BridgeCall } from './BridgeCall';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';

/** Sign-ins that a page asks for. */
export const authenticationMethods = {
  authentification: async ({ parameters, webview, dispatch }) => {
    const demand = parameters.chgtnivauth as StepUpDemand | undefined;
    try {
      await sync(webview.syncCookiesFromWebView);
      const isSignedIn = hasOwnPrefix(demand) && (await signIn(dispatch, demand));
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

/** By what tells one web view from another. */
const underWay = new WeakMap<BridgeCall['dispatch'], Promise<boolean>>();

/** What a page asks for while its customer signs in waits for them: a second sign-in would take the first one's place. */
const signIn = (view: BridgeCall['dispatch'], chgtnivauth?: StepUpDemand): Promise<boolean> => {
  const current =
    underWay.get(view) ??
    AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth, isAuthResponse: true }).finally(() =>
      underWay.delete(view),
    );
  underWay.set(view, current);
  return current;
};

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
