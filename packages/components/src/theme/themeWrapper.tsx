import type { ReactElement } from 'react';
import { SafeAreaProvider, type EdgeInsets } from 'react-native-safe-area-context';
import { lightTheme } from './lightTheme';
import { ThemeProvider } from './ThemeProvider';

const NO_INSETS: EdgeInsets = { top: 0, bottom: 0, left: 0, right: 0 };

/** Wraps an element in the theme and the safe areas, to render it without the application around it. */
export const themeWrapper = (element: ReactElement, insets: EdgeInsets = NO_INSETS) => (
  <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 0, height: 0 }, insets }}>
    <ThemeProvider theme={lightTheme}>{element}</ThemeProvider>
  </SafeAreaProvider>
);
