import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebView } from 'react-native-webview';
import { permissions } from '../permissions/permissions';

const CAMERA_WANTED = 'FileFieldWantsCamera';

/**
 * Asks for the camera on Android before a page's file field opens. Without the permission, Android only offers
 * files there. So the first press on such a field asks the customer, and then opens the field.
 */
export const fileFieldsOf = (view: RefObject<WebView<object> | null>) => ({
  /** Call this each time a page has loaded. */
  watch: async (): Promise<void> => {
    if (Platform.OS === 'android' && (await permissions.check('camera')) !== 'granted') {
      view.current?.injectJavaScript(ASK_FIRST);
    }
  },
  /** Returns true if the message came from such a field. */
  answer: (message: string): boolean => {
    if (message !== CAMERA_WANTED) {
      return false;
    }
    permissions.request('camera').then(
      () => view.current?.injectJavaScript('openFileField(); true;'),
      () => {},
    );
    return true;
  },
});

/** Script that reports the first press on a file field instead of opening it. */
const ASK_FIRST = `(() => {
  if (window.openFileField) return;
  let pressed;
  let hasAsked = false;
  addEventListener('click', (event) => {
    const field = event.target;
    if (hasAsked || field.type !== 'file' || !(field.hasAttribute('capture') || /image|video/.test(field.accept))) return;
    event.preventDefault();
    pressed = field;
    ReactNativeWebView.postMessage('${CAMERA_WANTED}');
  }, true);
  window.openFileField = () => {
    hasAsked = true;
    pressed.click();
  };
})(); true;`;
