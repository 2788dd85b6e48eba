import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A page by its address, or written out. */
export type WebViewSource =
  | { uri: string; method?: 'GET' | 'POST'; body?: string; headers?: Record<string, string> }
  | { html: string };

/** Where a web view stands in its own history. */
export type PageState = { url: string; canGoBack: boolean };

/** The code is the system's own, and differs between systems. */
export type LoadError = { code: number; description: string };

export type WebViewHandle = {
  /** Runs a script in the page that is shown. */
  injectJavaScript: (script: string) => void;
  /** The page receives the text as a "message" event of its window. */
  postMessage: (text: string) => void;
  reload: () => void;
  goBack: () => void;
  requestFocus: () => void;
  /** On an iPhone alone, where pages and requests keep their cookies apart: requests get those of the pages. */
  syncCookiesFromWebView?: () => Promise<void>;
  /** The other way round. */
  syncCookiesToWebView?: () => Promise<void>;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** What screen readers call the whole. */
  title?: string;
  /** A browser keeps its own. */
  userAgent?: string;
  /** Runs before the page's own scripts; in a browser after those of a page that answers a form. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs once the page has loaded. */
  injectedJavaScript?: string;
  scrollEnabled?: boolean;
  /** The view shows what lies behind it, unless this gives it a background. */
  style?: StyleProp<ViewStyle>;
  /** A script of the page may open the keyboard by giving a field the focus. */
  opensKeyboard?: boolean;
  /** On an iPhone, a swipe from the edge goes back within the page. */
  goesBackBySwipe?: boolean;
  /** A text that is only read: it stores nothing, and is shown at its own size. */
  isReadOnly?: boolean;
  /** Lets a developer's tools look into the page. */
  isInspectable?: boolean;
  /** A page speaks by `window.ReactNativeWebView.postMessage`; the second value is the page that spoke. */
  onMessage?: (text: string, page: PageState) => void;
  onPageChange?: (page: PageState) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: LoadError) => void;
  /** Asked before each page to which the first one leads; a refused one leaves the present page in place. */
  shouldLoad?: (request: { url: string }) => boolean;
  /** Covers the view until the first page has loaded. */
  renderLoading?: () => ReactElement;
  /** Takes the place of a page that can't be loaded. */
  renderError?: () => ReactElement;
};
