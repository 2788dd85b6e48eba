/*
 * Combines the component tokens with React Navigation's default theme, replacing four of its
 * colours with the application's own.
 */
import { DefaultTheme } from '@react-navigation/native';
import { palette } from './palette';
import { components } from './tokens';

/** The application's one theme. */
export const lightTheme = {
  components,
  navigation: {
    ...DefaultTheme,
    colors: {
      ...DefaultTheme.colors,
      primary: palette.faceWhite,
      background: components.common.pageBackground.backgroundColor,
      card: palette.redZQPrimary,
      text: palette.faceWhite,
    },
  },
};

/**
 * Derived from the object, so both change together.
 */
export type Theme = typeof lightTheme;
