import { Page } from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import type { ComponentProps } from 'react';
import { WebViewScreen } from '@/webview/WebViewScreen';

/** A page that another application of the bank asked for. */
export const App2AppWebViewScreen = (props: ComponentProps<typeof WebViewScreen>) => (
  <Page forceInset={{ bottom: 'always' }}>
    <WebViewScreen {...props} shouldLoad={handleExternalUrlOnShouldStartLoadWithRequest} />
  </Page>
);

/** The bank's own pages load here; the system opens whatever they lead to elsewhere. */
const handleExternalUrlOnShouldStartLoadWithRequest = ({ url }: { url: string }): boolean => {
  const isOwnPage = [ENV.zqSiteBaseUrl, ENV.zqWebsiteBaseUrl, ENV.zqStaticsBaseUrl].some(
    (site) => URL.canParse(url) && URL.canParse(site) && new URL(url).origin === new URL(site).origin,
  );
  if (!isOwnPage && url !== 'about:blank') {
    void openLinkInExternalBrowser(url);
  }
  return isOwnPage || url === 'about:blank';
};
