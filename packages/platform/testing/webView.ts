import { createElement, useImperativeHandle, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

const nothing = () => {};

/** Commands that the application gives to web views. */
export const commands = {
  injectJavaScript: nothing,
  postMessage: nothing,
  reload: nothing,
  stopLoading: nothing,
  goBack: nothing,
  requestFocus: nothing,
};

/** Web view that shows nothing. Tests find it by the id "web-view", with the props that it received. */
export const WebView = ({ ref, ...props }: ViewProps & { ref?: Ref<object> }) => {
  useImperativeHandle(ref, () => commands);
  return createElement(View, { ...props, testID: 'web-view' });
};
