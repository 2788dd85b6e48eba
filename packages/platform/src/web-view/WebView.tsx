import { useImperativeHandle, useRef } from 'react';
import { PixelRatio, Platform, StyleSheet, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { copyCookies } from '../cookies/cookies';
import { openLink } from '../links/openLink';
import { SHOW_ANSWERS_IN_PAGE } from './answersInPage';
import { fileFieldsOf } from './fileFields';
import { readIntent } from './readIntent';
import { KEEP_IN_PLACE, STAY, secureText } from './readOnlyText';
import type { LoadError, PageState, WebViewProps, WebViewSource } from './types';
import { usePageLife } from './usePageLife';
import { useReload } from './useReload';

/** Shows a web page inside the application. */
export const WebView = ({
  ref,
  source,
  title,
  injectedJavaScriptBeforeContentLoaded = '',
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
  renderError,
  style,
  ...props
}: WebViewProps) => {
  const view = useRef<SystemWebView<object>>(null);
  const [page, revive, noteEnd] = usePageLife(
    renderError &&
      (() => {
        onPageChange?.({ url: 'about:blank', canGoBack: false });
        onError?.(ENDED);
      }),
  );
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

  // Opens a link that asks for a new window. Android would load its page where nobody sees it.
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

  /**
   * Opens an address that isn't a web page. If no application accepts it, shows the page that it names
   * instead.
   */
  const leave = (url: string) => {
    const { link = url, page } = readIntent(url) ?? {};
    openLink(link).catch(() => page && openInPlace(page));
  };

  // True if an address may load in this view. Only an iPhone also asks about the frames inside a page, and
  // marks them.
  const mayLoad = (request: Request) => {
    const { url, isTopFrame = true, navigationType } = request;
    if (isReadOnly) {
      return url === 'about:blank';
    }
    if (leavesTheWeb(url)) {
      // A frame may contain an advert, which must not open another application by itself.
      if (isTopFrame || navigationType === 'click') {
        leave(url);
      }
      return false;
    }
    // A document that the page has created is as trustworthy as the page.
    return !isTopFrame || url.startsWith('blob:') || (shouldLoad?.(request) ?? true);
  };

  const decide = (request: Request) => {
    // An iPhone would send the form of an earlier page again, for example a transfer. Only Android refuses this by
    // itself.
    if (request.navigationType === 'formresubmit') {
      if (request.isTopFrame) {
        revive();
      }
      return false;
    }
    const isAllowed = mayLoad(request);
    if (!isAllowed) {
      refused.current = request.url;
    }
    return isAllowed;
  };

  /**
   * Leaves a refused page. A busy Android phone doesn't wait for the decision, and has already replaced the
   * last page.
   */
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

  if (page.isGivenUp) {
    return <View style={styles.message}>{renderError?.()}</View>;
  }

  return (
    <SystemWebView<object>
      {...props}
      renderError={renderError}
      // A new key starts again with the first page. The last page may be the answer to an order, which would
      // be sent again.
      key={page.life}
      ref={view}
      source={isReadOnly ? withSecureText(source) : source}
      injectedJavaScriptBeforeContentLoaded={SHOW_ANSWERS_IN_PAGE + injectedJavaScriptBeforeContentLoaded}
      injectedJavaScript={
        isReadOnly ? STAY + KEEP_IN_PLACE + enlargeText() + injectedJavaScript : injectedJavaScript
      }
      accessibilityLabel={title}
      style={[styles.page, style]}
      startInLoadingState
      domStorageEnabled={!isReadOnly}
      scalesPageToFit={!isReadOnly}
      thirdPartyCookiesEnabled={!isReadOnly}
      // On Android, this would delete the cookies of all pages. There, such a text gets no cookies anyway.
      incognito={isReadOnly && Platform.OS === 'ios'}
      // On Android, a page that is drawn by the graphics card can crash the application if it is in a list or
      // fades.
      androidLayerType={isReadOnly ? 'software' : 'none'}
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      webviewDebuggingEnabled={isInspectable}
      // On iOS, pages share the session of the application, and a number in a text isn't always a telephone
      // number.
      sharedCookiesEnabled={!isReadOnly}
      dataDetectorTypes="none"
      decelerationRate="normal"
      keyboardDisplayRequiresUserAction={!opensKeyboard}
      allowsBackForwardNavigationGestures={goesBackBySwipe}
      autoManageStatusBarEnabled={false}
      injectedJavaScriptForMainFrameOnly={false}
      // Android shows these texts when a page offers a file.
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
      onContentProcessDidTerminate={noteEnd}
      onRenderProcessGone={noteEnd}
      // Without this list, the library asks the system who opens other addresses. The system hides most
      // applications from it.
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={decide}
    />
  );
};

type Request = { url: string; isTopFrame?: boolean; navigationType?: string };

const EVERYWHERE = ['*'];

/** Error of a page that the phone has ended several times. No system has a code for it. */
const ENDED: LoadError = {
  code: 0,
  description: 'La page s’est arrêtée plusieurs fois. L’appareil manque peut-être de mémoire.',
};

const leavesTheWeb = (url: string) => !/^(?:https?|about|blob|data|file):/i.test(url);

/**
 * Returns the script that enlarges a text on an iPhone by as much as the application's own texts. Android does
 * this by itself.
 */
const enlargeText = () =>
  Platform.OS === 'ios'
    ? `document.body.style.webkitTextSizeAdjust='${Math.round(Math.min(2, PixelRatio.getFontScale()) * 100)}%';`
    : '';

const withSecureText = (source: WebViewSource): WebViewSource =>
  'html' in source ? { html: secureText(source.html) } : source;

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' }, message: { flex: 1 } });
