/*
 * Wraps the browser's own DOM in `HtmlElement` objects, with searches done by CSS selectors.
 */
import type { HtmlElement } from './types';

/** Parses an HTML text with the parser of the browser, which runs no scripts and loads no pictures. */
export const parseHtml = (html: string): HtmlElement => {
  // The browser completes a fragment to a whole page, so `<p>a</p>` gets `html`, `head` and `body`
  // around it.
  const { documentElement } = new DOMParser().parseFromString(html, 'text/html');
  // The spread reads the getters at once, so the root holds fixed values, while elements below
  // compute theirs at each read.
  return { ...describe(documentElement), name: '' };
};

const describe = (element: Element): HtmlElement => {
  const find = (selector: string) => {
    const found = element.querySelector(selector);
    return found ? describe(found) : undefined;
  };
  return {
    name: element.localName,
    get children() {
      return [...element.childNodes].flatMap((child): (HtmlElement | string)[] =>
        child instanceof Text ? [child.data] : child instanceof Element ? [describe(child)] : [],
      );
    },
    attribute: (name) => element.getAttribute(name) ?? undefined,
    get text() {
      return element.textContent;
    },
    get outerHtml() {
      return element.outerHTML;
    },
    // Without the escape, an id that starts with a digit would make the selector invalid and
    // `querySelector` throw.
    findById: (id) => find(`#${CSS.escape(id)}`),
    findByTag: find,
  };
};
