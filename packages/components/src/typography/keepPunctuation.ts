import type { ReactNode } from 'react';
import { textOf } from './textOf';

/**
 * Keeps French punctuation and amounts on one line. Otherwise a line could end inside "5 000 €", which would
 * read as 5. Also removes spaces around line breaks, which would push a line out of place.
 */
export const keepPunctuation = (children: ReactNode): ReactNode =>
  (typeof children === 'string' ? children : textOf(children))
    ?.replaceAll(/ (?=[?!:;»€]|EUR\b|\d{3}(?!\d))/g, '\u00A0')
    .replaceAll(/ *\n */g, '\n') ?? children;
