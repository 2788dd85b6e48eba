/** What the bank takes in a reason or a reference. */
export const isSpecialAlphanumeric = (text?: string | null): boolean =>
  !text || /^[A-Za-z0-9 /\-?:().,'´’+]*$/.test(text);

/** Phones write typographic apostrophes by themselves, which the bank does not take. */
export const changeToTypingApostrophe = <Text extends string | null | undefined>(text: Text): Text =>
  text && (text.replaceAll(/[´’]/g, "'") as Text);

/** Of an account: the label shown, the name, the customer’s own label, the IBAN, the BIC. */
export const filterAccountByTerm = (term: string, ...fields: (string | null | undefined)[]): boolean =>
  fields.some((field) => !!field && field.toLowerCase().includes(term.toLowerCase()));
