/*
 * Opens the page given in the route's parameters and puts a button above it. The button makes the
 * page itself run a script, so the alert shows the cookies of that page. HttpOnly cookies are
 * absent from it, since browsers hide them from scripts.
 */
import { Button, ButtonLabel, Page, Wrapper } from '@zq/components';
import { useCallback, useRef } from 'react';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { WebViewPRI, type NavigableWebView } from '@/web/webview/WebViewPRI';
import { webViewSourceBuilder } from '@/web/webview/webViewSource';

/** Developers' screen that shows which cookies the scripts of a page can read. */
export const CookiesTester = ({ route }: ScreenProps<typeof Routes.WebViewCookiesTester>) => {
  const [view, showCookies] = useShowWebviewCookies();
  return (
    <Page isWide>
      <Wrapper marginHorizontal marginVertical centered>
        <Button kind="dark-outline" accessibilityLabel="Get all cookies" onPress={showCookies}>
          <ButtonLabel>Get all cookies</ButtonLabel>
        </Button>
      </Wrapper>
      <WebViewPRI
        ref={view}
        title={route.params?.webViewTitle}
        source={webViewSourceBuilder(route.params?.url)}
      />
    </Page>
  );
};

const useShowWebviewCookies = () => {
  const view = useRef<NavigableWebView>(null);
  // Reads the ref at the press, not at the render, so the callback can stay the same. While no web
  // view is mounted, a press does nothing.
  const showCookies = useCallback(() => view.current?.injectJavaScript('alert(document.cookie);'), []);
  return [view, showCookies] as const;
};
