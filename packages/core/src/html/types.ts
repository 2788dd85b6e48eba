/** An element of an HTML text; what `parseHtml` gives holds all of it. */
export type HtmlElement = {
  /** In small letters; empty for the whole text. */
  name: string;
  /** Texts stand among the elements, with their entities read. */
  children: (HtmlElement | string)[];
  attribute: (name: string) => string | undefined;
  /** All texts inside, one after the other. */
  text: string;
  /** The element written out, its own tag included. */
  outerHtml: string;
  /** The first one inside, at any depth. */
  findById: (id: string) => HtmlElement | undefined;
  findByTag: (name: string) => HtmlElement | undefined;
};
