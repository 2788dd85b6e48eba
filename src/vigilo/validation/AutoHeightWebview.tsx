/*
 * Shows HTML in a web view that does not scroll but grows to fit. The injected script posts the
 * page's height as text, `onMessage` stores it, and the surrounding view takes that height. A
 * loader stays below until the first usable height arrives.
 */
import { WebView } from '@zq/platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';

/** Tells how high the page's content is, once it is there and whenever that changes. */
const TELL_HEIGHT = `(function () {
  var retry;
  function tell() {
    clearTimeout(retry);
    if (!window.ReactNativeWebView) {
      retry = setTimeout(tell, 200);
      return;
    }
    var box = document.documentElement.getBoundingClientRect();
    window.ReactNativeWebView.postMessage(String(Math.ceil(box.height + box.top) || document.body.scrollHeight));
  }
  addEventListener('load', tell);
  addEventListener('resize', tell);
  tell();
})(); true;`;

/** A document of the bank's, as high as its content. */
export const AutoHeightWebview = ({ html, title }: { html: string; title?: string }) => {
  // 0 stands for not measured yet. A message that parses to 0 or to no number keeps the known
  // height: after "640", "abc" leaves 640.
  const [height, setHeight] = useState(0);
  return (
    <>
      <View testID="WebviewContextHtml" style={[styles.page, { height }]}>
        <WebView
          source={{ html }}
          title={title}
          isReadOnly
          scrollEnabled={false}
          injectedJavaScript={TELL_HEIGHT}
          onMessage={(text) => setHeight((known) => Number.parseInt(text, 10) || known)}
        />
      </View>
      {height === 0 && <Loader />}
    </>
  );
};

/**
 * While the height is 0, or below 150, the page still takes 150.
 */
const styles = StyleSheet.create({ page: { minHeight: 150, alignSelf: 'stretch' } });
