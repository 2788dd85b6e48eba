import { useNavigation, useRoute } from '@react-navigation/native';
import { Fetcher, withoutFields } from '@zq/core';
import { analytics, type PageState, type WebViewHandle } from '@zq/platform';
import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { openHome } from '@/shared/navigation/inTab';
import { useHardwareBackInFront } from '@/shared/navigation/useHardwareBack';
import { PageLoading } from './BaseWebView';
import { readPageEvent } from './readPageEvent';
import { useForgetChanged } from './useForgetChanged';
import { useLoadingTrace } from './useLoadingTrace';
import { useMeasurementScripts } from './useMeasurementScripts';
import { WebViewPRIWithoutNavigation, type BankWebViewProps } from './WebViewPRIWithoutNavigation';

export type NavigableWebView = WebViewHandle & {
  /** Goes back within the page, or leaves its screen. Returns false if there is nowhere to go. */
  handleBack: () => boolean;
};

type Props = Omit<BankWebViewProps, 'ref'> & { ref?: Ref<NavigableWebView> };

/**
 * Web page on a screen of its own. While the cookies of a session are being removed, it doesn't open, because
 * even a public page would show the former customer. A page that is already open stays, or a form would lose
 * what was typed.
 */
export const WebViewPRI = (props: Props) => {
  const isHeld = Fetcher.useIsHeld();
  const [isOpen, setIsOpen] = useState(!isHeld);
  if (!isOpen && !isHeld) {
    setIsOpen(true);
  }
  return isOpen ? <OpenPage {...props} /> : <PageLoading />;
};

/** Page that has opened. Android's back key first goes back within it. */
const OpenPage = ({ ref, onMessage, onPageChange, onError, injectedJavaScript = '', ...props }: Props) => {
  const navigation = useNavigation();
  const trace = useLoadingTrace();
  const measurementScripts = useMeasurementScripts();
  const noteVisit = useForgetChanged();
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

  useHardwareBackInFront(handleBack);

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
        noteVisit(page.url);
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
 * Removes from each address what could identify the customer. The title can be an address, too: Android
 * reports one until the page has a title, and newer phones leave out its "https://". So every text with a "/"
 * counts as an address.
 */
const withoutAddresses = (page: object) =>
  Object.fromEntries(
    Object.entries(page).map(([name, value]: [string, unknown]) => [
      name,
      typeof value === 'string' && value.includes('/') ? withoutFields(value) : value,
    ]),
  );

/**
 * Script that sends any message, because each message brings the page's current state along. A step back
 * within one document isn't reported otherwise.
 */
const TELL_WHERE_WE_ARE = `if (window.ReactNativeWebView) {
  window.ReactNativeWebView.postMessage('"__FAKE_EVENT__"');
}
true;`;
