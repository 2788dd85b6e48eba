import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Page by its address, or as HTML. */
export type WebViewSource =
  | { uri: string; method?: 'GET' | 'POST'; body?: string; headers?: Record<string, string> }
  | { html: string };

/** Current page of a web view, and whether there is one to go back to. */
export type PageState = { url: string; canGoBack: boolean };

/** Error of the system. The codes differ between systems. */
export type LoadError = { code: number; description: string };

export type WebViewHandle = {
  /** Runs a script in the current page. */
  injectJavaScript: (script: string) => void;
  /** Sends a text to the page, whose window receives it as a "message" event. */
  postMessage: (text: string) => void;
  reload: () => void;
  goBack: () => void;
  requestFocus: () => void;
  /** Copies the cookies of pages to those of requests. Only for iPhones, which store them separately. */
  syncCookiesFromWebView?: () => Promise<void>;
  /** Copies the cookies of requests to those of pages. */
  syncCookiesToWebView?: () => Promise<void>;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** Name of the web view for screen readers. */
  title?: string;
  /** Has no effect in a browser. */
  userAgent?: string;
  /**
   * Runs before the page's own scripts. In a browser, it runs after them if the page is the answer to a form.
   */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs once the page has loaded. */
  injectedJavaScript?: string;
  scrollEnabled?: boolean;
  /** Style of the view, which is transparent unless this sets a background. */
  style?: StyleProp<ViewStyle>;
  /** Lets a script of the page open the keyboard by focusing a field. */
  opensKeyboard?: boolean;
  /** On an iPhone, a swipe from the edge goes back within the page. */
  goesBackBySwipe?: boolean;
  /** For a text that is only read. It stores nothing, leads nowhere, and is shown in its own size. */
  isReadOnly?: boolean;
  /** Lets developer tools inspect the page. */
  isInspectable?: boolean;
  /**
   * Runs if the page calls `window.ReactNativeWebView.postMessage`. The second value is the page that called.
   */
  onMessage?: (text: string, page: PageState) => void;
  onPageChange?: (page: PageState) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: LoadError) => void;
  /**
   * True if a page may load. Runs for each page after the first one. If it returns false, the current page
   * stays.
   */
  shouldLoad?: (request: { url: string }) => boolean;
  /** Covers the view until the first page has loaded. */
  renderLoading?: () => ReactElement;
  /** Shown instead of a page that can't be loaded. */
  renderError?: () => ReactElement;
};
