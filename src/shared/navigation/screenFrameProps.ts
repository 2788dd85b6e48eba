import type { ReactElement } from 'react';

export type ScreenFrameProps = {
  title?: string;
  /** True if the screen is a window of its own on an iPhone. */
  isWindow: boolean;
  children: ReactElement;
};
