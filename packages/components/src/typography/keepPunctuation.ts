import type { ReactNode } from 'react';
import { textOf } from './textOf';

/** Does the same as `joinPunctuation` for the children of a text, unless they contain more than plain text. */
export const keepPunctuation = (children: ReactNode): ReactNode => {
  const text = typeof children === 'string' ? children : textOf(children);
  return text === undefined ? children : joinPunctuation(text);
};

/**
 * Keeps French punctuation and amounts on one line. Otherwise a line could end inside "- 5 000 €", which
 * would read as 5. Also removes spaces around line breaks, which would push a line out of place.
 */
export const joinPunctuation = (text: string): string =>
  text
    .replaceAll(/ (?=[?!:;»€]|EUR\b|\d{3}(?!\d))/g, '\u00A0')
    // After a digit, the line isn't a minus, but separates two dates or times.
    .replaceAll(/(^|\D )([+-]) (?=\d)/gm, '$1$2\u00A0')
    .replaceAll(/ *\n */g, '\n');
