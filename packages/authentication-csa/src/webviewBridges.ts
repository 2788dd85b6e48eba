import { jsStringEscape } from '@zq/core';
import type { WebViewHandle } from '@zq/platform';
import { Platform } from 'react-native';
import { getAndroidAppHash, listenOtpSmsRetriever } from './listenOtpSmsRetriever';

type Call = { webview: Pick<WebViewHandle, 'injectJavaScript'> };

/** Returns a function that passes the answer of a method to the page's callback. */
const answers =
  (name: string, outcome: 'Success' | 'Failure', { webview }: Call) =>
  (text: string): void =>
    webview.injectJavaScript(`callback_${name}${outcome}("${jsStringEscape(text)}");`);

const NOT_ANDROID = 'iOS not supported';

/** Methods with which a page of the bank waits for an SMS. A bridge can add them to its own methods. */
export const webviewBridges = {
  getAppHash: async (call: Call): Promise<void> => {
    const fail = answers('getAppHash', 'Failure', call);
    if (Platform.OS !== 'android') {
      fail(NOT_ANDROID);
      return;
    }
    try {
      answers('getAppHash', 'Success', call)(await getAndroidAppHash());
    } catch (error) {
      if (error instanceof Error) {
        fail(error.message);
      }
    }
  },

  startSmsRetriever: (call: Call): void => {
    const fail = answers('startSmsRetriever', 'Failure', call);
    if (Platform.OS === 'android') {
      void listenOtpSmsRetriever(answers('startSmsRetriever', 'Success', call), fail);
    } else {
      fail(NOT_ANDROID);
    }
  },
};
