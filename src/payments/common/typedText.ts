/**
 * Marks of direction and the like, which nobody sees: a phone puts them around a number that is copied from its
 * contacts, and documents have them between words.
 */
const UNSEEN = '\\u00ad\\u200b-\\u200f\\u202a-\\u202e\\u2060-\\u2069\\ufeff';
const unseen = new RegExp(`[${UNSEEN}]`, 'g');
const blanks = new RegExp(`[\\s${UNSEEN}]`, 'g');

/** For what is no prose: pictures are made of such marks. */
export const withoutUnseen = (text: string): string => text.replaceAll(unseen, '');

/** As the bank takes a text: blanks that were copied from a page look the same, but are refused. */
export const withPlainBlanks = (text: string): string => withoutUnseen(text).replaceAll(/\s/g, ' ');

/** What counts of an amount or a number, however it was typed, copied or written down. */
export const withoutBlanks = (text: string): string => text.replaceAll(blanks, '');

/** Keyboards of other scripts have digits, and a comma, of their own. */
export const withWesternDigits = (text: string): string =>
  text.replaceAll(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16)).replaceAll('٫', ',');
