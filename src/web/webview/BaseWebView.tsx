import { Spinner } from '@zq/components';
import { isIOS, useSDKContext, useSignIns } from '@zq/core';
import { WebView, type WebViewProps, type WebViewSource } from '@zq/platform';
import { useMemo } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

/** Web view for all pages of the bank. It sends the application's user agent and language. */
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
      // A new object would load the page again, even with the same values.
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

/**
 * Loading indicator that lets presses through. Some pages can be used long before their last picture arrives.
 */
export const PageLoading = () => (
  <View style={styles.loading} pointerEvents="none">
    <Spinner size="large" />
  </View>
);

/**
 * Changes the script after each sign-in, so that an open page gets the new session. An iPhone stores the
 * cookies of pages separately, and copies those of the requests to a page when its script changes. Otherwise
 * the page would bring the old session back.
 */
const withSession = (signIns: number) => `// ${signIns}`;

const LARGEST_ZOOM = 1.2;

/**
 * Returns a script that lets the customer zoom in as far as the system enlarges text, up to `LARGEST_ZOOM`.
 * An iPhone doesn't enlarge the text of web pages.
 */
export const viewportScript = (fontScale: number): string => {
  const zoom = Math.max(1, Math.min(fontScale, LARGEST_ZOOM));
  const content = `initial-scale=1, minimum-scale=1, maximum-scale=${zoom}, width=device-width, user-scalable=yes`;
  return `(() => {
    const viewport = document.querySelector('meta[name=viewport]') || document.head.appendChild(document.createElement('meta'));
    viewport.setAttribute('name', 'viewport');
    viewport.setAttribute('content', '${content}');
  })(); true;`;
};

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
