/*
 * Maps icon names to vector drawings, which use the common grid of 24 by 24 unless a row brings
 * its own viewBox. A row's shapes are built when its function is called, while its colour is read
 * from the palette as this module loads. Shapes paint in list order, so a filled background comes
 * first and its signs after it. The satisfies clause checks the rows yet keeps the exact names as
 * keys.
 */
import { palette } from '../theme/palette';
import { library, type Row } from './library';
import { disc, stroke, triangle, white } from './strokes';

/**
 * Icons of the first screens and of messages that can appear over them. A browser loads them with the start.
 */
export const startIcons = {
  ico_back_button: { shapes: () => [stroke('M20 12H4'), stroke('M11 5l-7 7 7 7')] },
  ico_close: { shapes: () => [stroke('M6 6l12 12'), stroke('M18 6L6 18')] },
  ico_chevron_right: { shapes: () => [stroke('M9 5l7 7-7 7')] },
  ico_chevron_down: { shapes: () => [stroke('M5 9l7 7 7-7')] },
  ico_chevron_up: { shapes: () => [stroke('M5 15l7-7 7 7')] },
  picto_info: {
    // Round caps turn the line of 0.01 into a dot about 2 wide, the width of the stroke.
    shapes: () => [disc, white('M12 11v6'), white('M12 7v.01')],
    color: palette.statusInformation,
  },
  picto_err: { shapes: () => [disc, white('M8 8l8 8'), white('M16 8l-8 8')], color: palette.error },
  picto_alert: {
    shapes: () => [triangle, white('M12 10v4'), white('M12 17.5v.01')],
    color: palette.statusWarning,
  },
  picto_danger: { shapes: () => [disc, white('M12 7v6'), white('M12 17v.01')], color: palette.statusError },
  status_validation: {
    // Colours are reversed here: the disc takes the white of the row and the tick a palette
    // colour, since a sign made with the white helper would vanish on it.
    shapes: () => [disc, ['path', { d: 'M7 12.5l3.5 3.5L17 9', stroke: palette.toastSuccess }]],
    color: palette.faceWhite,
  },
  status_error: {
    shapes: () => [
      disc,
      ['path', { d: 'M12 7v6', stroke: palette.toastError }],
      ['path', { d: 'M12 17v.01', stroke: palette.toastError }],
    ],
    color: palette.faceWhite,
  },
  brand_mark: {
    // A radius of 12 reaches the edges of the grid, so the circle has no outline, whose outer half
    // would be cut off.
    shapes: () => [
      ['circle', { cx: 12, cy: 12, r: 12, fill: 'currentColor', stroke: 'none' }],
      ['path', { d: 'M7.6 7.6h8.2l-7.4 8h6.2l5.6 5.2', stroke: palette.faceWhite, strokeWidth: 2.6 }],
    ],
    color: palette.redZQPrimary,
  },
  ico_notification: library(() => require('lucide/dist/esm/icons/bell.mjs')),
  ico_profile: library(() => require('lucide/dist/esm/icons/circle-user-round.mjs')),
  ico_shape: {
    ...library(() => require('lucide/dist/esm/icons/send-horizontal.mjs')),
    color: palette.faceWhite,
  },
  ico_eye_open: library(() => require('lucide/dist/esm/icons/eye.mjs')),
  ico_eye_closed: library(() => require('lucide/dist/esm/icons/eye-closed.mjs')),
  // Assistant of the bank: a smiling speech bubble, drawn here as a robot with ears and an aerial.
  img_kwibo_robot: {
    viewBox: '0 0 49 40',
    // The ears come before the body, which hides their inner part: the left one spans 5 to 10, and
    // the body starts at 9.
    shapes: () => [
      stroke('M24.5 9V5'),
      ['circle', { cx: 24.5, cy: 3.5, r: 2.5, fill: palette.redZQPrimary, stroke: 'none' }],
      ['path', { d: 'M7.5 17v8M41.5 17v8', stroke: palette.redZQPrimary, strokeWidth: 5 }],
      [
        'path',
        {
          d: 'M16 9h17a7 7 0 0 1 7 7v10a7 7 0 0 1 -7 7h-9l-7 5.5v-5.5h-1a7 7 0 0 1 -7 -7v-10a7 7 0 0 1 7 -7z',
          fill: palette.faceWhite,
        },
      ],
      ['circle', { cx: 18.5, cy: 18, r: 2.25, fill: 'currentColor', stroke: 'none' }],
      ['circle', { cx: 30.5, cy: 18, r: 2.25, fill: 'currentColor', stroke: 'none' }],
      stroke('M19 24.5c2.5 3.5 8.5 3.5 11 0'),
    ],
    color: palette.faceMain,
  },
  img_kwibo_logo: {
    shapes: () => [
      [
        'path',
        {
          d: 'M7 4h10a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4h-5l-4 3.5V18H7a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4z',
          fill: 'currentColor',
        },
      ],
      white('M8.5 10.5c1.2 3 5.8 3 7 0'),
    ],
  },
} satisfies Record<string, Row>;
