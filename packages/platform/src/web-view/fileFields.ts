import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebView } from 'react-native-webview';
import { permissions } from '../permissions/permissions';

const CAMERA_WANTED = 'FileFieldWantsCamera';

/**
 * Asks for the camera on Android before a page's file field opens. Without the permission, Android doesn't
 * offer the camera there, and a field that accepts nothing else doesn't react at all. So the first press on
 * such a field asks the customer, and then opens the field.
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
      (status) => view.current?.injectJavaScript(`openFileField(${status === 'granted'}); true;`),
      () => {},
    );
    return true;
  },
});

/**
 * Script that reports the first press on a file field instead of opening it. Without the camera, the field
 * accepts photos that are already on the phone.
 */
const ASK_FIRST = `(() => {
  if (window.openFileField) return;
  let pressed;
  let mayUseCamera;
  addEventListener('click', (event) => {
    const field = event.target;
    if (field.type !== 'file' || !(field.hasAttribute('capture') || /image|video/.test(field.accept))) return;
    if (mayUseCamera === false) field.removeAttribute('capture');
    if (mayUseCamera !== undefined) return;
    event.preventDefault();
    pressed = field;
    ReactNativeWebView.postMessage('${CAMERA_WANTED}');
  }, true);
  window.openFileField = (isGranted) => {
    mayUseCamera = isGranted;
    pressed.click();
  };
})(); true;`;
