import { Page } from '@zq/components';
import { openLinkInExternalBrowser } from '@zq/core';
import type { ComponentProps } from 'react';
import { isBankSite, isService } from '@/links/foreignPages';
import { WebViewScreen } from '@/web/webview/WebViewScreen';
import { buildUrl } from '@/web/webview/webViewSource';

/** A page that another application of the bank asked for. */
export const App2AppWebViewScreen = (props: ComponentProps<typeof WebViewScreen>) => {
  const { url: opened } = props.route.params ?? {};
  return (
    <Page isWide forceInset={{ bottom: 'always' }}>
      <WebViewScreen
        {...props}
        shouldLoad={(request) => handleExternalUrlOnShouldStartLoadWithRequest(request, opened)}
      />
    </Page>
  );
};

/**
 * The bank's own pages load here; the system opens whatever they lead to elsewhere. To a service no page leads but by the
 * hand of a stranger: only the application may have `opened` one.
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

/** An iPhone, which also asks for the first page, writes what follows in its own way. */
const withoutQuery = (address: string) => address.replace(/[?#].*$/s, '');
