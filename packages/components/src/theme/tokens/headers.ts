/*
 * Colours the bars around a page: header, status bar, tab bars and the buttons in them. A header
 * and its status bar are separate tokens that share palette entries, so a change to one background
 * usually needs the same change in the other.
 */
import { palette } from '../palette';
import type { Styles } from './styles';

export const headerCommon = {
  light: { backgroundColor: palette.faceWhite },
  regular: { backgroundColor: palette.redZQPrimary },
} as const satisfies Styles;

export const headerBottom = { backgroundColor: palette.redZQPrimary } as const;

export const headerButton = {
  light: { tintColor: palette.faceWhite },
  dark: { tintColor: palette.faceDark },
} as const;

export const headerContextMenu = { tintColor: palette.faceWhite } as const;

export const headerAccordion = { backgroundColor: palette.grey400, tintColor: palette.grey500 } as const;

/**
 * The text of the bar has to contrast with its background: 'dark-content' goes with white,
 * 'light-content' with red.
 */
export const statusBar = {
  default: { barStyle: 'dark-content', backgroundColor: palette.faceWhite },
  connected: { barStyle: 'light-content', backgroundColor: palette.redZQPrimary },
} as const;

export const tabBar = {
  activeTintColor: palette.redZQPrimary,
  inactiveTintColor: palette.grayFont1,
  borderTopColor: palette.grey400,
} as const;

/**
 * `textTransform` keeps labels in the case in which they are written.
 */
export const topTabBar = {
  activeTintColor: palette.faceDark,
  inactiveTintColor: palette.faceDark,
  indicatorBackgroundColor: palette.faceWhite,
  indicatorActiveBackgroundColor: palette.faceWhite,
  backgroundColor: palette.redZQPrimary,
  labelStyle: {
    fontSize: 14,
    color: palette.faceWhite,
    fontFamily: 'Montserrat-Medium',
    textTransform: 'none',
  },
} as const;

export const scannerQrCodeBottomTabBar = { borderColor: palette.grayFont1 } as const;
