import { createElement } from 'react';
import { View, type ViewProps } from 'react-native';

/** Shows nothing: a test finds the handlers that it was given by its name. */
export const WebView = (props: ViewProps) => createElement(View, { ...props, testID: 'web-view' });
