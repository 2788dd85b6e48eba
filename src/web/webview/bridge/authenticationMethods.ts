import {
  AuthNavigationHelper,
  AuthenticationQueueManager,
  countReplay,
  isRepeatedInVain,
} from '@zq/authentication';
import type { StepUpDemand } from '@zq/core';
import { isSitePath } from '@/links/foreignPages';
import type { BridgeCall } from './BridgeCall';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';
import { securityZoneOf } from './securityZoneOf';

/** Methods by which a page asks for a sign-in. */
export const authenticationMethods = {
  authentification: async (call) => {
    const { parameters, webview, hasSignedIn = false } = call;
    const demand = parameters.chgtnivauth as StepUpDemand | undefined;
    try {
      if (!hasSignedIn) {
        await sync(webview.syncCookiesFromWebView);
      }
      // If the customer has signed in elsewhere, the page can use that session. It asks again if it needs a higher
      // level.
      const isSignedIn = hasSignedIn || (hasOwnPrefix(demand) && (await signIn(call, demand)));
      await sync(webview.syncCookiesToWebView);
      callPage(webview, isSignedIn ? 'authentificationReussie' : 'authentificationEchec');
    } catch {
      webview.goBack();
    }
  },
} satisfies BridgeMethods;

/**
 * Signs the customer in for a page. A second sign-in would replace the first, so the page waits for one that it
 * or the application has already asked for.
 */
const signIn = (call: BridgeCall, chgtnivauth?: StepUpDemand): Promise<boolean> => {
  const { signIns } = call;
  signIns.underWay ??= startSignIn(call, chgtnivauth).finally(() => {
    signIns.underWay = null;
  });
  return signIns.underWay;
};

const startSignIn = async ({ navigation, route, signIns }: BridgeCall, chgtnivauth?: StepUpDemand) => {
  const isInFront = navigation?.isFocused() ?? true;
  const isAwaited = isInFront && isAwaitedBySignIn(route);
  const isSignedIn = await AuthenticationQueueManager.handleChgNivAuth({
    chgtnivauth,
    ...(isAwaited ? { isAuthResponse: true } : { isOfPage: true }),
    ...(isRepeatedInVain(signIns) && { needsCustomer: true }),
  });
  if (isSignedIn) {
    countReplay(signIns);
    if (isAwaited && route) {
      // The screen of this sign-in would stay open until the one below the page has ended, too.
      AuthNavigationHelper.returnToPage();
    }
  }
  return isSignedIn;
};

/**
 * True if a sign-in goes on only after the page in front: the page of a security zone, or one that the customer
 * has opened from the sign-in, such as the one for a forgotten code. Both would wait for each other forever.
 */
const isAwaitedBySignIn = (screen: BridgeCall['route']): boolean =>
  securityZoneOf(screen).isHolding || AuthNavigationHelper.isOpen();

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
