/*
 * Holds the colours and measures of what the application shows in response to the user: modals,
 * toasts, progress circles, steppers and carousel dots. Values come from the palette, and the
 * groups are independent of each other. `as const` makes them read-only for the type checker.
 */
import { palette } from '../palette';
import { disabledColor } from './disabledColor';

export const modal = {
  htmlContainer: { color: palette.faceDark, fontFamily: 'Montserrat-SemiBold', fontSize: 16 },
  container: { backgroundColor: palette.faceWhite },
  overlay: { backgroundColor: palette.blackOpaque },
  signatureModal: {
    borderColor: palette.primaryBlack,
    borderWidth: 1,
    justifyContent: 'flex-end',
    backgroundColor: palette.faceWhite,
  },
  closeIcon: { tintColor: palette.primaryBlack },
  iconType: {
    info: { tintColor: palette.statusInformation },
    error: { tintColor: palette.error },
  },
} as const;

export const toast = { backgroundColor: palette.faceDark } as const;

/**
 * Spread after backgroundColor in both toast messages, so a backgroundColor added here would
 * replace the success and error colours.
 */
const messageContainer = {
  borderRadius: 8,
  marginHorizontal: 16,
  paddingHorizontal: 16,
  paddingTop: 16,
  paddingBottom: 24,
} as const;

export const toastMessage = {
  text: { color: palette.faceWhite },
  container: {
    success: { backgroundColor: palette.toastSuccess, ...messageContainer },
    error: { backgroundColor: palette.toastError, ...messageContainer },
  },
} as const;

/**
 * The disabled circle keeps the hue of the gauge at 30 % opacity, over a different background.
 */
export const charts = {
  progressCircle: {
    enabled: { backgroundColor: palette.grayBackground400, progressColor: palette.gaugeColor },
    disabled: { backgroundColor: palette.grayFont2, progressColor: disabledColor(palette.gaugeColor) },
  },
} as const;

export const steppers = {
  emptyBar: { color: palette.grey400 },
  fullBar: { color: palette.statusSuccess },
} as const;

export const carousel = {
  dot: { backgroundColor: palette.primaryBlack },
  activeDot: { backgroundColor: palette.red500 },
} as const;
