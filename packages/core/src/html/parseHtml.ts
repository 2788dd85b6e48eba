/*
 * Wraps the tree of htmlparser2 in `HtmlElement` objects. `describe` wraps the document first,
 * then further elements only when a search or `children` reaches them.
 */
import { isTag, isText, type Document, type Element } from 'domhandler';
import { findOne, getOuterHTML, textContent } from 'domutils';
import { parseDocument } from 'htmlparser2';
import type { HtmlElement } from './types';

/** Parses an HTML text, either a whole page or a part of one. Runs no scripts and loads no pictures. */
export const parseHtml = (html: string): HtmlElement => describe(parseDocument(html));

const describe = (node: Document | Element): HtmlElement => {
  // Starts from the children, so an element never finds itself.
  const find = (isWanted: (element: Element) => boolean) => {
    const found = findOne(isWanted, node.children);
    return found ? describe(found) : undefined;
  };
  return {
    name: 'name' in node ? node.name : '',
    // Each read builds new wrappers, so don't compare elements by identity.
    get children() {
      // Comments and other nodes that are neither text nor tag are dropped.
      return node.children.flatMap((child): (HtmlElement | string)[] =>
        isText(child) ? [child.data] : isTag(child) ? [describe(child)] : [],
      );
    },
    attribute: (name) => ('attribs' in node ? node.attribs[name] : undefined),
    get text() {
      return textContent(node);
    },
    get outerHtml() {
      // Keeps "É" as it is but still writes `<` in a text as `&lt;`.
      return getOuterHTML(node, { encodeEntities: 'utf8' });
    },
    findById: (id) => find(({ attribs }) => attribs.id === id),
    findByTag: (name) => find((element) => element.name === name),
  };
};
