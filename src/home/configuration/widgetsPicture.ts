import { palette, type Picture } from '@zq/components';

/** Picture of three rows. The middle one is being dragged. */
export const widgetsPicture: Picture = {
  viewBox: '0 0 96 64',
  color: palette.grey450,
  shapes: [
    ['rect', { x: 12, y: 4, width: 64, height: 14, rx: 4, fill: palette.grey400, stroke: 'none' }],
    ['rect', { x: 12, y: 46, width: 64, height: 14, rx: 4, fill: palette.grey400, stroke: 'none' }],
    ['rect', { x: 20, y: 25, width: 64, height: 14, rx: 4, fill: palette.faceWhite }],
    ['circle', { cx: 29, cy: 32, r: 3, fill: palette.redZQPrimary, stroke: 'none' }],
    ['path', { d: 'M37 32h22M74 30h5M74 34h5' }],
    ['path', { d: 'M19 11h22M19 53h30', stroke: palette.grey450 }],
  ],
};
