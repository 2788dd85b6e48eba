import { Spinner } from '@zq/components';
import { isIOS, useSDKContext, useSignIns } from '@zq/core';
import { WebView, type WebViewProps, type WebViewSource } from '@zq/platform';
import { useMemo } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

/** The web view of every bank page: it presents itself as the application, in the customer's language. */
export const BaseWebView = ({ source, injectedJavaScript = '', ...props }: WebViewProps) => {
  const { webviewUserAgent, acceptLanguage } = useSDKContext();
  const isPage = 'html' in source;
  const signIns = useSignIns();
  const headers = { 'Accept-Language': acceptLanguage, 'User-Agent': webviewUserAgent };
  const hydrated = JSON.stringify(
    isPage ? source : { ...source, headers: { ...source.headers, ...headers } },
  );

  return (
    <WebView
      renderLoading={PageLoading}
      {...props}
      // A new record would load the page again, also one that says the same.
      source={useMemo(() => JSON.parse(hydrated) as WebViewSource, [hydrated])}
      userAgent={webviewUserAgent}
      injectedJavaScript={
        isIOS
          ? `${injectedJavaScript}\n${viewportScript(PixelRatio.getFontScale())}\n${withSession(signIns)}`
          : injectedJavaScript
      }
    />
  );
};

/** The page can be used as soon as it is drawn: some wait long for their last picture. */
const PageLoading = () => (
  <View style={styles.loading} pointerEvents="none">
    <Spinner size="large" />
  </View>
);

/**
 * An iPhone keeps the cookies of pages apart. With another script an open page gets those of the requests: it would
 * keep the session from before the last sign-in, and sooner or later give it back to the requests.
 */
const withSession = (signIns: number) => `// ${signIns}`;

const LARGEST_ZOOM = 1.2;

/** An iPhone does not enlarge a page's text with the system's: the customer may zoom as far instead. */
export const viewportScript = (fontScale: number): string => {
  const zoom = Math.max(1, Math.min(fontScale, LARGEST_ZOOM));
  const content = `initial-scale=1, minimum-scale=1, maximum-scale=${zoom}, width=device-width, user-scalable=yes`;
  return `(() => {
    const viewport = document.querySelector('meta[name=viewport]') ?? document.head.appendChild(document.createElement('meta'));
    viewport.setAttribute('name', 'viewport');
    viewport.setAttribute('content', '${content}');
  })(); true;`;
};

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
