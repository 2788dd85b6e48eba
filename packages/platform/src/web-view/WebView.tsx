import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { copyCookies } from '../cookies/cookies';
import type { WebViewProps } from './types';

/** Shows a web page inside the application. */
export const WebView = ({
  ref,
  title,
  isInspectable = false,
  isReadOnly = false,
  opensKeyboard = false,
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
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      postMessage: (text) => view.current?.postMessage(text),
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
      requestFocus: () => view.current?.requestFocus(),
      ...(Platform.OS === 'ios' && {
        syncCookiesFromWebView: () => copyCookies('webKit', 'foundation'),
        syncCookiesToWebView: () => copyCookies('foundation', 'webKit'),
      }),
    }),
    [],
  );

  // Android would load the page of such a link where nobody sees it.
  const openInPlace = (url: string) => {
    if (/^https?:/i.test(url)) {
      view.current?.injectJavaScript(`location.assign(${JSON.stringify(url)}); true;`);
    }
  };

  return (
    <SystemWebView
      {...props}
      ref={view}
      accessibilityLabel={title}
      style={[styles.page, style]}
      startInLoadingState
      domStorageEnabled={!isReadOnly}
      scalesPageToFit={!isReadOnly}
      thirdPartyCookiesEnabled={!isReadOnly}
      // Android: a page drawn by the graphics card can take the application down when it lies in a list or fades.
      androidLayerType={isReadOnly ? 'software' : 'none'}
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      webviewDebuggingEnabled={isInspectable}
      // iOS: the bank's session is the application's, and a number in a text is not always a telephone.
      sharedCookiesEnabled
      dataDetectorTypes="none"
      decelerationRate="normal"
      keyboardDisplayRequiresUserAction={!opensKeyboard}
      autoManageStatusBarEnabled={false}
      injectedJavaScriptForMainFrameOnly={false}
      // Android says these when a page hands over a file.
      downloadingMessage="Téléchargement en cours"
      lackPermissionToDownloadMessage="Le fichier ne peut pas être enregistré sans votre autorisation."
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent)}
      onNavigationStateChange={onPageChange}
      onOpenWindow={({ nativeEvent }) => openInPlace(nativeEvent.targetUrl)}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      // An iPhone also asks for what a page shows in frames of its own.
      onShouldStartLoadWithRequest={(request) => !request.isTopFrame || (shouldLoad?.(request) ?? true)}
    />
  );
};

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
