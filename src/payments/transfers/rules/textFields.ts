/** True if the bank accepts the text as a reason or a reference. */
export const isSpecialAlphanumeric = (text?: string | null): boolean =>
  !text || /^[A-Za-z0-9 /\-?:().,'´’+]*$/.test(text);

/**
 * Replaces the typographic apostrophes that phones type with plain ones, because the bank doesn't accept
 * them.
 */
export const changeToTypingApostrophe = <Text extends string | null | undefined>(text: Text): Text =>
  text && (text.replaceAll(/[´’]/g, "'") as Text);

/**
 * True if one of the fields contains the search term, whether in upper or lower case and with any apostrophe. The
 * bank can send a text of digits as a number.
 */
export const filterAccountByTerm = (
  term: string,
  ...fields: (string | number | null | undefined)[]
): boolean => {
  const sought = toSearched(term);
  return fields.some((field) => !!field && toSearched(String(field)).includes(sought));
};

const toSearched = (text: string) => changeToTypingApostrophe(text).toLowerCase();
