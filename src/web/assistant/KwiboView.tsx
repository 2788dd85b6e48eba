import { PressableIcon } from '@zq/components';
import { ENV, ReactNavigationHelper } from '@zq/core';
import { KeyboardUtils } from '@zq/platform';
import { useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { WebViewPRI, type NavigableWebView } from '@/web/webview/WebViewPRI';
import { FOCUS_QUESTION_FIELD, INPUT_FOCUSED } from './focusQuestionField';
import { keyboardOffset } from './keyboardOffset';

type Props = {
  /** True in the panel above the tab bar, false in full screen. */
  fromNavBar: boolean;
  headerShown: boolean;
  /** Keeps the page away from the device's edges, unless it has a header. */
  shouldHandleSafeArea: boolean;
};

/** Milliseconds until the keyboard opens. The page's field doesn't have the focus earlier. */
const PAUSE_MS = 100;

/** Page of the assistant. The keyboard opens by itself, so that the customer can type at once. */
export const KwiboView = ({ fromNavBar, headerShown, shouldHandleSafeArea }: Props) => {
  const insets = useSafeAreaInsets();
  const view = useRef<NavigableWebView>(null);
  // In full screen, the page has a close button of its own. Until it is ready, the application shows one.
  const [hasWayOut, setHasWayOut] = useState(fromNavBar);

  const openKeyboard = (message: string) => {
    if (message !== INPUT_FOCUSED) {
      return;
    }
    setHasWayOut(true);
    if (Platform.OS === 'web') {
      return;
    }
    if (Platform.OS === 'android') {
      view.current?.requestFocus();
    }
    setTimeout(() => {
      if (Platform.OS === 'ios') {
        view.current?.requestFocus();
      }
      KeyboardUtils.showKeyboard();
    }, PAUSE_MS);
  };

  return (
    <KeyboardAvoidingView
      // On Android the whole application ends above the keyboard.
      enabled={Platform.OS === 'ios'}
      behavior="padding"
      keyboardVerticalOffset={keyboardOffset({ fromNavBar, insets })}
      style={styles.whole}
    >
      <View
        style={[
          styles.whole,
          fromNavBar && insets.bottom !== 0 && styles.aboveEdge,
          shouldHandleSafeArea && !headerShown && { paddingTop: insets.top, paddingBottom: insets.bottom },
        ]}
      >
        <WebViewPRI
          ref={view}
          title="Kwibo"
          source={{ uri: ENV.zqSiteBaseUrl + WebViewPaths.kwibo() }}
          headerShown={headerShown || !fromNavBar}
          scrollEnabled={false}
          opensKeyboard
          injectedJavaScript={FOCUS_QUESTION_FIELD}
          onMessage={openKeyboard}
          onError={() => setHasWayOut(fromNavBar)}
        />
        {!hasWayOut && (
          <View style={[styles.close, shouldHandleSafeArea && { top: insets.top }]}>
            <PressableIcon
              icon="ico_close"
              accessibilityLabel="Fermer"
              innerStyle={styles.touchArea}
              onPress={ReactNavigationHelper.back}
            />
          </View>
        )}
      </View>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  aboveEdge: { paddingBottom: 16 },
  close: { position: 'absolute', top: 0, right: 0 },
  touchArea: { padding: 12 },
});
