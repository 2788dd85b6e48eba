import type { ReactElement } from 'react';

type Props = { title?: string; children: ReactElement };

/** A phone moves its screen reader to the new screen by itself. */
export const ScreenFrame = ({ children }: Props) => children;
