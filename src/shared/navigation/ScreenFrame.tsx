import { ModalPlace } from '@zq/components';
import type { ScreenFrameProps } from './screenFrameProps';

/**
 * Frame around each screen. It has nothing to do for screen readers, because phones move them to a new screen
 * by themselves.
 */
export const ScreenFrame = ({ isWindow, children }: ScreenFrameProps) => (
  <>
    {children}
    {isWindow && <ModalPlace />}
  </>
);
