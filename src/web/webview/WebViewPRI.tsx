import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { withoutFields } from '@zq/core';
import { analytics, type PageState, type WebViewHandle } from '@zq/platform';
import { useCallback, useImperativeHandle, useRef, type Ref } from 'react';
import { BackHandler, Platform } from 'react-native';
import { openHome } from '@/shared/navigation/inTab';
import { readPageEvent } from './readPageEvent';
import { useLoadingTrace } from './useLoadingTrace';
import { useMeasurementScripts } from './useMeasurementScripts';
import { WebViewPRIWithoutNavigation, type BankWebViewProps } from './WebViewPRIWithoutNavigation';

export type NavigableWebView = WebViewHandle & {
  /** Goes back within the page, or leaves its screen; false when there is nowhere to go back to. */
  handleBack: () => boolean;
};

type Props = Omit<BankWebViewProps, 'ref'> & { ref?: Ref<NavigableWebView> };

/** A page on a screen of its own: going back first goes back within the page. */
export const WebViewPRI = ({
  ref,
  onMessage,
  onPageChange,
  onError,
  injectedJavaScript = '',
  ...props
}: Props) => {
  const navigation = useNavigation();
  const trace = useLoadingTrace();
  const measurementScripts = useMeasurementScripts();
  const { goBackHome = false } = (useRoute().params ?? {}) as { goBackHome?: boolean };
  const view = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);

  const handleBack = useCallback(() => {
    if (canGoBack.current && !goBackHome) {
      view.current?.goBack();
      view.current?.injectJavaScript(TELL_WHERE_WE_ARE);
      return true;
    }
    const canLeave = navigation.canGoBack();
    if (canLeave) {
      navigation.goBack();
    }
    if (goBackHome) {
      openHome();
    }
    return canLeave || goBackHome;
  }, [goBackHome, navigation]);

  useImperativeHandle(ref, () => ({ ...view.current!, handleBack }), [handleBack]);

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') {
        return undefined;
      }
      const listener = BackHandler.addEventListener('hardwareBackPress', handleBack);
      return () => listener.remove();
    }, [handleBack]),
  );

  const follow = (page: PageState) => {
    canGoBack.current = page.canGoBack;
  };

  return (
    <WebViewPRIWithoutNavigation
      {...props}
      ref={view}
      injectedJavaScript={[injectedJavaScript, trace.endOfLoadScript, measurementScripts].join('\n')}
      onMessage={(text, page) => {
        follow(page);
        onMessage?.(text, page);
        readPageEvent(text);
      }}
      onPageChange={(page) => {
        follow(page);
        onPageChange?.(page);
        void analytics.logEvent('WebView', withoutAddresses(page));
      }}
      onLoadStart={trace.onLoadStart}
      onError={(error) => {
        onError?.(error);
        trace.onError();
      }}
    />
  );
};

/**
 * Until a page has its title, Android gives its address in place of one, which newer phones write without "https://". So
 * whatever has a "/" may be one.
 */
const withoutAddresses = (page: object) =>
  Object.fromEntries(
    Object.entries(page).map(([name, value]: [string, unknown]) => [
      name,
      typeof value === 'string' && value.includes('/') ? withoutFields(value) : value,
    ]),
  );

/** A step back within one document is not announced: any message of the page tells where it now stands. */
const TELL_WHERE_WE_ARE = `window.ReactNativeWebView?.postMessage('"__FAKE_EVENT__"'); true;`;
