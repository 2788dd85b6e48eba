import { createContext, useContext, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { getLineLimit, getMaxFontSizeMultiplier } from '../theme';

const TextScale = createContext(1);

/** Lets `useTextScale` and `useLineLimit` follow the phone's setting. */
export const TextScaleProvider = ({ children }: { children: ReactNode }) => (
  <TextScale value={useWindowDimensions().fontScale}>{children}</TextScale>
);

/**
 * Returns the factor by which text is enlarged. On an iPhone, customers can change it while the application is
 * open, and the component then renders again.
 */
export const useTextScale = (): number => {
  useContext(TextScale);
  return getMaxFontSizeMultiplier();
};

/** True if text is enlarged. Follows a change like `useTextScale`. */
export const useIsTextEnlarged = (): boolean => useTextScale() > 1;

/** Returns what `getLineLimit` returns, and follows a change like `useTextScale`. */
export const useLineLimit = (): number => {
  useContext(TextScale);
  return getLineLimit();
};
