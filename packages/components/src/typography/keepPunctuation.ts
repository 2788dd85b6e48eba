import type { ReactNode } from 'react';
import { textOf } from './textOf';

/**
 * French sets a space before these signs and inside an amount, but no line may end there: "5 000 €" would read as 5. A
 * space beside a line's end would push the line out of place.
 */
export const keepPunctuation = (children: ReactNode): ReactNode =>
  (typeof children === 'string' ? children : textOf(children))
    ?.replaceAll(/ (?=[?!:;»€]|EUR\b|\d{3}(?!\d))/g, '\u00A0')
    .replaceAll(/ *\n */g, '\n') ?? children;
