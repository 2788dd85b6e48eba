/** Its types are not installed, and this is all that we use of it. */
declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  export const createPortal: (content: ReactNode, place: Element) => ReactPortal;
}
