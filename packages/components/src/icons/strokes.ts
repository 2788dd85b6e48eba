import { palette } from '../theme/palette';
import type { Shape } from './shapes';

export const stroke = (d: string): Shape => ['path', { d }];

// Parts of signs in a filled shape, such as the pictograms of messages.
export const disc: Shape = ['circle', { cx: 12, cy: 12, r: 11, fill: 'currentColor', stroke: 'none' }];
export const triangle: Shape = ['path', { d: 'M12 3L22 20.5H2z', fill: 'currentColor' }];
export const white = (d: string): Shape => ['path', { d, stroke: palette.faceWhite }];
