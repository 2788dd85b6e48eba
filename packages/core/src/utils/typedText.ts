/**
 * Invisible characters, such as marks of writing direction. Phones put them around a number that is copied
 * from the contacts, and documents have them between words.
 */
const UNSEEN = '\\u00ad\\u200b-\\u200f\\u202a-\\u202e\\u2060-\\u2069\\ufeff';
const unseen = new RegExp(`[${UNSEEN}]`, 'g');
const blanks = new RegExp(`[\\s${UNSEEN}]`, 'g');

/** Removes invisible characters. Not for messages, because one of them joins the parts of some emojis. */
export const removeInvisibleCharacters = (text: string): string => text.replaceAll(unseen, '');

/**
 * Replaces each kind of blank with a plain space. The bank refuses the blanks that come with a copied text.
 */
export const toPlainSpaces = (text: string): string => removeInvisibleCharacters(text).replaceAll(/\s/g, ' ');

/** Removes the blanks and invisible characters of an amount, a phone number or an account number. */
export const withoutBlanks = (text: string): string => text.replaceAll(blanks, '');

/** Replaces the digits and the decimal comma of Arabic and Persian keyboards. */
export const withWesternDigits = (text: string): string =>
  text.replaceAll(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16)).replaceAll('٫', ',');
