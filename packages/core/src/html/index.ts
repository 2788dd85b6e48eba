export { parseHtml } from './parseHtml';
export type { HtmlElement } from './types';
