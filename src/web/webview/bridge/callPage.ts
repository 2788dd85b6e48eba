import { Modal } from '@zq/components';
import { toLiteral } from '@zq/core';
import type { CallingWebView } from './BridgeCall';

/**
 * Answers a page by calling one of its functions. Texts arrive as texts, and all other values as JSON. On an iPhone,
 * the page hears of it once our modal has closed. If it showed a message of its own before, the phone would close that
 * instead, and the application would no longer react.
 */
export const callPage = (
  webview: Pick<CallingWebView, 'injectJavaScript'>,
  callback: string,
  ...values: readonly unknown[]
): void => {
  const script = `${callback}(${values.map(toLiteral).join(', ')});`;
  Modal.onceGone(() => webview.injectJavaScript(script));
};
