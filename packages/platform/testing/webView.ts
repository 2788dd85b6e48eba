import { createElement, useImperativeHandle, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

const nothing = () => {};

/** Shows nothing: a test finds it, and the handlers that it was given, as "web-view". */
export const WebView = ({ ref, ...props }: ViewProps & { ref?: Ref<object> }) => {
  useImperativeHandle(ref, () => ({
    injectJavaScript: nothing,
    postMessage: nothing,
    reload: nothing,
    goBack: nothing,
    requestFocus: nothing,
  }));
  return createElement(View, { ...props, testID: 'web-view' });
};
