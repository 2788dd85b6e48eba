/*
 * Draws a small right-pointing arrow as a stroked vector path, scaled to the requested size.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing } from '../icons/Drawing';
import type { Shape } from '../icons/shapes';
import { palette } from '../theme';

export type PictureProps = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/** Arrow at the end of a tile that opens something. */
export const ChevronIcon = ({ width = 6, height = 10, style }: PictureProps) => (
  <Drawing
    shapes={chevron}
    viewBox="0 0 6 10"
    color={palette.primaryBlack}
    style={[{ width, height }, style]}
  />
);

/**
 * In the 6 by 10 box, the line runs from (0.75, 8.75) to the tip at (4.75, 4.75), then back to
 * (0.75, 0.75).
 */
const chevron: readonly Shape[] = [['path', { d: 'm.75 8.75 4-4-4-4', strokeWidth: 1.5 }]];
