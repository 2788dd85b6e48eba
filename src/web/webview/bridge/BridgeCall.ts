import type { WebViewHandle } from '@zq/platform';
import type { Navigation } from '@/shared/navigation/routes';
import type { BridgeAction, BridgeState } from './bridgeState';

export type CallingWebView = Pick<
  WebViewHandle,
  'injectJavaScript' | 'goBack' | 'syncCookiesFromWebView' | 'syncCookiesToWebView'
>;

/** What a method is given for one call of a page. It answers with `callPage`, or not at all. */
export type BridgeCall = {
  /** The view that shows the page. Its scripts run only while it shows a page of the caller's site. */
  webview: CallingWebView;
  /** Whether the page is trusted with what opens the accounts, and not only one of the bank's many sites. */
  isOfOwnSite: boolean;
  /** Whether it may have the customer sign, and lead them anywhere. Other pages lead no further than a link. */
  mayHaveSigned: boolean;
  /** The record that the page sent, or its list: nobody has checked what stands in it. */
  parameters: Record<string, unknown>;
  state: BridgeState;
  dispatch: (action: BridgeAction) => void;
  /** Of the screen that shows the page; absent when it stands on none. */
  navigation?: Pick<Navigation, 'isFocused' | 'setOptions' | 'setParams'>;
  /** What closes the page, when its screen does not. */
  onClose?: () => void;
};

/** One method that pages can call. What it lets escape is recorded under its name. */
export type BridgeMethod = (call: BridgeCall) => void | Promise<void>;
