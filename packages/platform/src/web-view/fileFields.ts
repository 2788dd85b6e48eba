import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebView } from 'react-native-webview';
import { permissions } from '../permissions/permissions';

const CAMERA_WANTED = 'FileFieldWantsCamera';

/**
 * Android offers the camera to a page's file field only where the application may use it already, and leaves a field
 * dead that wants nothing else. There the first press on such a field asks the customer, and then opens it.
 */
export const fileFieldsOf = (view: RefObject<WebView | null>) => ({
  /** For each page that has loaded. */
  watch: async (): Promise<void> => {
    if (Platform.OS === 'android' && (await permissions.check('camera')) !== 'granted') {
      view.current?.injectJavaScript(ASK_FIRST);
    }
  },
  /** Tells whether the message came from such a field. */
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

/** Without a camera the same field takes what the phone holds already. */
const ASK_FIRST = `(() => {
  if (globalThis.openFileField) return;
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
  globalThis.openFileField = (isGranted) => {
    mayUseCamera = isGranted;
    pressed.click();
  };
})(); true;`;
