import { palette } from '../theme/palette';
import type { Row } from './library';
import { disc, stroke, triangle, white } from './strokes';

/** What the first screen draws, and the messages that may stand over it. A browser loads these rows with the start. */
export const startIcons = {
  ico_back_button: { shapes: () => [stroke('M20 12H4'), stroke('M11 5l-7 7 7 7')] },
  ico_close: { shapes: () => [stroke('M6 6l12 12'), stroke('M18 6L6 18')] },
  ico_chevron_right: { shapes: () => [stroke('M9 5l7 7-7 7')] },
  ico_chevron_down: { shapes: () => [stroke('M5 9l7 7 7-7')] },
  ico_chevron_up: { shapes: () => [stroke('M5 15l7-7 7 7')] },
  picto_info: {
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
    shapes: () => [
      ['circle', { cx: 12, cy: 12, r: 12, fill: 'currentColor', stroke: 'none' }],
      ['path', { d: 'M7.6 7.6h8.2l-7.4 8h6.2l5.6 5.2', stroke: palette.faceWhite, strokeWidth: 2.6 }],
    ],
    color: palette.redZQPrimary,
  },
} satisfies Record<string, Row>;
