import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BarContext = createContext(false);

/**
 * True for screens above a bar, such as the tab bar. The bar keeps clear of the device's bottom edge for
 * them.
 */
export const BottomBarProvider = BarContext.Provider;

/**
 * Returns the height of the device's bars over a screen. Sheets and menus cover the tab bar, so they use
 * `useSafeAreaInsets`.
 */
export const useScreenInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  return { top, bottom: useContext(BarContext) ? 0 : bottom };
};
