import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { copyCookies } from '../cookies/cookies';
import { openLink } from '../links/openLink';
import { fileFieldsOf } from './fileFields';
import { readIntent } from './readIntent';
import { KEEP_IN_PLACE, STAY, secureText } from './readOnlyText';
import type { PageState, WebViewProps, WebViewSource } from './types';
import { usePageLife } from './usePageLife';
import { useReload } from './useReload';

/** Shows a web page inside the application. */
export const WebView = ({
  ref,
  source,
  title,
  injectedJavaScript = '',
  isInspectable = false,
  isReadOnly = false,
  opensKeyboard = false,
  goesBackBySwipe = false,
  onMessage,
  onPageChange,
  onLoadStart,
  onLoadEnd,
  onError,
  shouldLoad,
  style,
  ...props
}: WebViewProps) => {
  const view = useRef<SystemWebView>(null);
  const [life, revive] = usePageLife();
  const [reload, noteProgress] = useReload(view, revive);
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      postMessage: (text) => view.current?.postMessage(text),
      reload,
      goBack: () => view.current?.goBack(),
      requestFocus: () => view.current?.requestFocus(),
      ...(Platform.OS === 'ios' && {
        syncCookiesFromWebView: () => copyCookies('webKit', 'foundation'),
        syncCookiesToWebView: () => copyCookies('foundation', 'webKit'),
      }),
    }),
    [reload],
  );

  const fileFields = fileFieldsOf(view);
  const refused = useRef('');

  // Android would load the page of such a link where nobody sees it.
  const openInPlace = (url: string) => {
    if (isReadOnly) {
      return;
    }
    if (/^(?:https?|blob):/i.test(url)) {
      view.current?.injectJavaScript(`location.assign(${JSON.stringify(url)}); true;`);
    } else if (leavesTheWeb(url)) {
      leave(url);
    }
  };

  /** Nobody may be there who makes calls or writes mails. */
  const leave = (url: string) => {
    const { link = url, page } = readIntent(url) ?? {};
    openLink(link).catch(() => page && openInPlace(page));
  };

  // An iPhone also asks for what a page shows in frames of its own, and is alone in saying so.
  const mayLoad = (request: Request) => {
    const { url, isTopFrame = true, navigationType } = request;
    if (isReadOnly) {
      return url === 'about:blank';
    }
    if (leavesTheWeb(url)) {
      // What is framed may be an advert: it opens no other application by itself.
      if (isTopFrame || navigationType === 'click') {
        leave(url);
      }
      return false;
    }
    // What a page has made itself is as good as the page.
    return !isTopFrame || url.startsWith('blob:') || (shouldLoad?.(request) ?? true);
  };

  const decide = (request: Request) => {
    const isAllowed = mayLoad(request);
    if (!isAllowed) {
      refused.current = request.url;
    }
    return isAllowed;
  };

  /** A busy Android phone does not wait for the decision, and has put the refused page in the place of the last one. */
  const leaveRefused = ({ url, canGoBack }: PageState) => {
    if (url !== refused.current) {
      return;
    }
    view.current?.stopLoading();
    if (canGoBack) {
      view.current?.goBack();
    } else {
      view.current?.injectJavaScript("location.replace('about:blank'); true;");
    }
  };

  return (
    <SystemWebView
      {...props}
      // From its first page on: the last one may be the answer to an order, which would be sent again.
      key={life}
      ref={view}
      source={isReadOnly ? withSecureText(source) : source}
      injectedJavaScript={isReadOnly ? STAY + KEEP_IN_PLACE + injectedJavaScript : injectedJavaScript}
      accessibilityLabel={title}
      style={[styles.page, style]}
      startInLoadingState
      domStorageEnabled={!isReadOnly}
      scalesPageToFit={!isReadOnly}
      thirdPartyCookiesEnabled={!isReadOnly}
      // An Android phone would forget everybody's cookies; it sends such a text none as it is.
      incognito={isReadOnly && Platform.OS === 'ios'}
      // Android: a page drawn by the graphics card can take the application down when it lies in a list or fades.
      androidLayerType={isReadOnly ? 'software' : 'none'}
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      webviewDebuggingEnabled={isInspectable}
      // iOS: the bank's session is the application's, and a number in a text is not always a telephone.
      sharedCookiesEnabled={!isReadOnly}
      dataDetectorTypes="none"
      decelerationRate="normal"
      keyboardDisplayRequiresUserAction={!opensKeyboard}
      allowsBackForwardNavigationGestures={goesBackBySwipe}
      autoManageStatusBarEnabled={false}
      injectedJavaScriptForMainFrameOnly={false}
      // Android says these when a page hands over a file.
      downloadingMessage="Téléchargement en cours"
      lackPermissionToDownloadMessage="Le fichier ne peut pas être enregistré sans votre autorisation."
      onMessage={({ nativeEvent }) =>
        fileFields.answer(nativeEvent.data) || onMessage?.(nativeEvent.data, nativeEvent)
      }
      onNavigationStateChange={onPageChange}
      onOpenWindow={({ nativeEvent }) => openInPlace(nativeEvent.targetUrl)}
      onLoadStart={({ nativeEvent }) => {
        leaveRefused(nativeEvent);
        onLoadStart?.();
      }}
      onLoadProgress={noteProgress}
      onLoadEnd={() => {
        noteProgress();
        void fileFields.watch();
        onLoadEnd?.();
      }}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      // The kit would ask the system who opens other addresses, which it does not tell about most applications.
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={decide}
    />
  );
};

type Request = { url: string; isTopFrame?: boolean; navigationType?: string };

const EVERYWHERE = ['*'];

const leavesTheWeb = (url: string) => !/^(?:https?|about|blob|data|file):/i.test(url);

const withSecureText = (source: WebViewSource): WebViewSource =>
  'html' in source ? { html: secureText(source.html) } : source;

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
