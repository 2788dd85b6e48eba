import { createContext, createElement, useContext, type ComponentType, type ReactNode } from 'react';
import { lightTheme, type Theme } from './lightTheme';

const ThemeContext = createContext<Theme>(lightTheme);

export const ThemeProvider = ({ theme, children }: { theme: Theme; children?: ReactNode }) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);

/** Returns the theme of the nearest provider, or the application's theme if there is none. */
export const useTheme = (): Theme => useContext(ThemeContext);

/** Returns the application's theme, even inside a provider with another one. */
export const useComponentsTheme = (): Theme => lightTheme;

export const withTheme = <Props extends { theme: Theme }>(Component: ComponentType<Props>) => {
  const WithTheme = (props: Omit<Props, 'theme'>) =>
    createElement(Component, { ...props, theme: useTheme() } as Props);
  return WithTheme;
};
