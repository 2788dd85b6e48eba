/** Element of an HTML text. `parseHtml` returns one that contains the whole text. */
export type HtmlElement = {
  /** Name of the tag in small letters. Empty for the whole text. */
  name: string;
  /** Elements and texts inside, in their order. The entities in the texts are decoded. */
  children: (HtmlElement | string)[];
  attribute: (name: string) => string | undefined;
  /** All texts inside, joined. */
  text: string;
  /** Source of the element, including its own tag. */
  outerHtml: string;
  /** Returns the first element with this id, at any depth. */
  findById: (id: string) => HtmlElement | undefined;
  findByTag: (name: string) => HtmlElement | undefined;
};
