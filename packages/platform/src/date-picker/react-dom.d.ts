/** Type of the only function that we use, because the types of `react-dom` aren't installed. */
declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  export const createPortal: (content: ReactNode, place: Element) => ReactPortal;
}
