import { Page } from '@zq/components';
import { openLinkInExternalBrowser } from '@zq/core';
import type { ComponentProps } from 'react';
import { isBankSite } from '@/links/foreignPages';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

/** A page that another application of the bank asked for. */
export const App2AppWebViewScreen = (props: ComponentProps<typeof WebViewScreen>) => (
  <Page isWide forceInset={{ bottom: 'always' }}>
    <WebViewScreen {...props} shouldLoad={handleExternalUrlOnShouldStartLoadWithRequest} />
  </Page>
);

/** The bank's own pages load here; the system opens whatever they lead to elsewhere. */
export const handleExternalUrlOnShouldStartLoadWithRequest = ({ url }: { url: string }): boolean => {
  const isOwnPage = url === 'about:blank' || isBankSite(url);
  if (!isOwnPage) {
    void openLinkInExternalBrowser(url);
  }
  return isOwnPage;
};
