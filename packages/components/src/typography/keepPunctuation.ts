import type { ReactNode } from 'react';

/** French sets a space before these signs, but none of them may begin a line. */
export const keepPunctuation = (children: ReactNode): ReactNode =>
  typeof children === 'string' ? children.replaceAll(/ (?=[?!:;»])/g, '\u00A0') : children;
