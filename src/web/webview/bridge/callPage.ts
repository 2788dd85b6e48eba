import { jsStringEscape } from '@zq/core';
import type { CallingWebView } from './BridgeCall';

/** Writes every answer: a call of one of the page's functions. A text arrives as a text, anything else as JSON. */
export const callPage = (
  webview: Pick<CallingWebView, 'injectJavaScript'>,
  callback: string,
  ...values: readonly unknown[]
): void => webview.injectJavaScript(`${callback}(${values.map(toLiteral).join(', ')});`);

export const toLiteral = (value: unknown): string =>
  typeof value === 'string' ? `"${jsStringEscape(value)}"` : JSON.stringify(value);
