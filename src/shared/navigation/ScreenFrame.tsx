import { ModalPlace } from '@zq/components';
import type { ScreenFrameProps } from './screenFrameProps';

/** A phone moves its screen reader to the new screen by itself. */
export const ScreenFrame = ({ isWindow, children }: ScreenFrameProps) => (
  <>
    {children}
    {isWindow && <ModalPlace />}
  </>
);
