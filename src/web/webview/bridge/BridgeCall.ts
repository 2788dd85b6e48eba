import type { Call } from '@zq/core';
import type { WebViewHandle } from '@zq/platform';
import type { Navigation } from '@/shared/navigation/routes';
import type { BridgeAction, BridgeState } from './bridgeState';

export type CallingWebView = Pick<
  WebViewHandle,
  'injectJavaScript' | 'goBack' | 'syncCookiesFromWebView' | 'syncCookiesToWebView'
>;

/** Call of a method by a page. The method answers with `callPage`, or not at all. */
export type BridgeCall = {
  /** Web view that shows the page. Its scripts only run while it shows a page of the caller's site. */
  webview: CallingWebView;
  /**
   * True if the page is on a site of this build. Only such a page gets the keys of the customer's session.
   * The bank has many other sites.
   */
  isOfOwnSite: boolean;
  /**
   * True if the page may ask the customer to sign, and open any place. Other pages can only open what a link
   * can.
   */
  mayHaveSigned: boolean;
  /** Record or list that the page sent. Nobody has checked its values. */
  parameters: Record<string, unknown>;
  state: BridgeState;
  dispatch: (action: BridgeAction) => void;
  /** Sign-ins that the pages of this view have asked for. `underWay` is the present one, until it ends. */
  signIns: Call & { underWay: Promise<boolean> | null };
  /** True if the customer has signed in while the call waited for them to look at the page. */
  hasSignedIn?: boolean;
  /** Navigation of the screen that shows the page. Missing if the page isn't on a screen. */
  navigation?: Pick<Navigation, 'isFocused' | 'setOptions' | 'setParams'>;
  /** Screen that shows the page. Missing if the page isn't on a screen. */
  route?: { key: string; name: string };
  /** Closes the page, if its screen doesn't do so. */
  onClose?: () => void;
};

/** Method that pages can call. If it fails, the error is recorded under its name. */
export type BridgeMethod = (call: BridgeCall) => void | Promise<void>;
