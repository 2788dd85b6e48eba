import { useComponentsTheme } from '@zq/components';
import { ENV, useAllowScreenshot } from '@zq/core';
import type { LoadError, WebViewHandle, WebViewProps } from '@zq/platform';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';
import { BaseWebView, PageLoading } from './BaseWebView';
import { handOverScript, useBridge } from './bridge/useBridge';
import { WebViewError } from './WebViewError';

export type BankWebViewProps = Omit<WebViewProps, 'renderError' | 'injectedJavaScriptBeforeContentLoaded'> & {
  headerShown?: boolean;
  /** Runs if the page closes itself. Without it, the application leaves the screen. */
  onClose?: () => void;
};

const BridgeOverlays = lazyPiece(() => import('./bridge/onDemand').then((module) => module.BridgeOverlays));

/** Error of a page that can't even begin to load. */
const NO_ADDRESS: LoadError = { code: 0, description: 'La page n’a pas d’adresse.' };

/** Web page that can call the application. It can also be used outside of a screen. */
export const WebViewPRIWithoutNavigation = ({
  ref,
  headerShown = true,
  onClose,
  onMessage,
  onLoadStart,
  onError,
  injectedJavaScript = '',
  ...props
}: BankWebViewProps) => {
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => view.current!);
  useAllowScreenshot(useStores().screenshotStore);
  const [bridge, webViewBridgeStore] = useBridge(view, { source: props.source, onClose });
  const [error, setError] = useState<LoadError>({ code: 0, description: '' });
  const [isRetrying, setIsRetrying] = useState(false);
  const { pageBackground } = useComponentsTheme().components.common;

  if ('uri' in props.source && !props.source.uri) {
    // A web view would load nothing, and show its loading indicator forever.
    return <WebViewError error={NO_ADDRESS} hasHeader={headerShown} />;
  }

  return (
    <>
      <BaseWebView
        {...props}
        ref={view}
        isInspectable={ENV.ENV !== 'production'}
        injectedJavaScriptBeforeContentLoaded={bridge.injectedJavaScript}
        injectedJavaScript={`${handOverScript}\n${injectedJavaScript}`}
        onMessage={(text, page) => {
          bridge.onMessage(text, page);
          onMessage?.(text, page);
        }}
        // After a failure, Android shows an error page of its own until the bank's page arrives.
        {...(isRetrying && {
          renderLoading: () => (
            <View style={[StyleSheet.absoluteFill, pageBackground]}>
              <PageLoading />
            </View>
          ),
        })}
        onLoadStart={() => {
          onLoadStart?.();
          setIsRetrying(false);
        }}
        onError={(loadError) => {
          onError?.(loadError);
          setError(loadError);
        }}
        renderError={() => (
          <WebViewError
            error={error}
            hasHeader={headerShown}
            onRetry={() => {
              setIsRetrying(true);
              view.current?.reload();
            }}
          />
        )}
      />
      <BridgeOverlays webViewBridgeStore={webViewBridgeStore} />
    </>
  );
};
