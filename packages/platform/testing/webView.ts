import { createElement, useImperativeHandle, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

const nothing = () => {};

/** What the application has views do. */
export const commands = {
  injectJavaScript: nothing,
  postMessage: nothing,
  reload: nothing,
  stopLoading: nothing,
  goBack: nothing,
  requestFocus: nothing,
};

/** Shows nothing: a test finds it, and the handlers that it was given, as "web-view". */
export const WebView = ({ ref, ...props }: ViewProps & { ref?: Ref<object> }) => {
  useImperativeHandle(ref, () => commands);
  return createElement(View, { ...props, testID: 'web-view' });
};
