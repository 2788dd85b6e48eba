import { palette, type Picture } from '@zq/components';

/** Picture of the earth with a leaf. */
export const carboPicture: Picture = {
  viewBox: '0 0 56 56',
  color: palette.statusSuccess,
  shapes: [
    ['circle', { cx: 28, cy: 28, r: 28, fill: palette.green50, stroke: 'none' }],
    ['path', { d: 'M17 37C13 24 22 13 42 13c1 18-9 28-23 26', fill: 'currentColor', stroke: 'none' }],
    ['path', { d: 'M14 44c4-9 10-15 19-20', stroke: palette.faceWhite, strokeWidth: 2.5 }],
    ['path', { d: 'M14 44c1-2.5 2-4.5 3.5-6.5', strokeWidth: 2.5 }],
  ],
};
