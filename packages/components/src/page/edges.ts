import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BarContext = createContext(false);

/**
 * True for screens above a bar, such as the tab bar. The bar keeps clear of the device's bottom edge for
 * them.
 */
export const BottomBarProvider = BarContext.Provider;

/**
 * Returns how much of a screen the device's bars cover at the top and at the bottom. Above a tab bar, the
 * bottom is 0. Sheets and menus cover the tab bar, so they use `useSafeAreaInsets` instead.
 */
export const useScreenInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  return { top, bottom: useContext(BarContext) ? 0 : bottom };
};
