import type { ReactElement } from 'react';

export type ScreenFrameProps = {
  title?: string;
  /** On an iPhone the screen lies in a window of its own. */
  isWindow: boolean;
  children: ReactElement;
};
