import { toLiteral } from '@zq/core';
import type { CallingWebView } from './BridgeCall';

/** Answers a page by calling one of its functions. Texts arrive as texts, and all other values as JSON. */
export const callPage = (
  webview: Pick<CallingWebView, 'injectJavaScript'>,
  callback: string,
  ...values: readonly unknown[]
): void => webview.injectJavaScript(`${callback}(${values.map(toLiteral).join(', ')});`);
