import { openLinkInExternalBrowser } from '@zq/core';
import type { ComponentProps } from 'react';
import { isBankSite, isService } from '@/links/foreignPages';
import { WebViewScreen } from '@/web/webview/WebViewScreen';
import { buildUrl } from '@/web/webview/webViewSource';

/** Screen for a page that another application of the bank has opened. */
export const App2AppWebViewScreen = (props: ComponentProps<typeof WebViewScreen>) => {
  const { url: opened } = props.route.params ?? {};
  return (
    <WebViewScreen
      {...props}
      shouldLoad={(request) => handleExternalUrlOnShouldStartLoadWithRequest(request, opened)}
    />
  );
};

/**
 * True if the page may load here. Addresses outside the bank open in the phone's browser. A service only
 * loads if the application itself has `opened` it. Only a stranger would lead a customer from a page to a
 * service.
 */
export const handleExternalUrlOnShouldStartLoadWithRequest = (
  { url }: { url: string },
  opened?: string,
): boolean => {
  if (isService(url) && withoutQuery(url) !== withoutQuery(buildUrl(opened))) {
    return false;
  }
  const isOwnPage = url === 'about:blank' || isBankSite(url);
  if (!isOwnPage) {
    void openLinkInExternalBrowser(url);
  }
  return isOwnPage;
};

/**
 * Removes the query and the fragment. An iPhone runs the check for the first page, too, and writes these two
 * parts in its own way.
 */
const withoutQuery = (address: string) => address.replace(/[?#].*$/s, '');
