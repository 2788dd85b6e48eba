/*
 * Draws a cross from two diagonal strokes on a grid of 12 by 12, scaled to the given size, with
 * the caller's style applied last.
 */
import { Drawing } from '../icons/Drawing';
import type { Shape } from '../icons/shapes';
import { palette } from '../theme';
import type { PictureProps } from '../tiles/ChevronIcon';

export const CloseCrossIcon = ({ width = 12, height = 12, style }: PictureProps) => (
  <Drawing
    shapes={cross}
    viewBox="0 0 12 12"
    color={palette.primaryBlack}
    style={[{ width, height }, style]}
  />
);

const cross: readonly Shape[] = [['path', { d: 'M2 2l8 8M10 2l-8 8', strokeWidth: 1.5 }]];
