import { HeaderShownContext } from '@react-navigation/elements';
import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BarContext = createContext(false);

/**
 * True for screens above a bar, such as the tab bar. The bar keeps clear of the device's bottom edge for
 * them.
 */
export const BottomBarProvider = BarContext.Provider;

/**
 * Returns how much of a screen the device's bars cover at the top and at the bottom. Below a header, the top is 0,
 * and above a tab bar, the bottom. Sheets and menus cover both, so they use `useSafeAreaInsets` instead.
 */
export const useScreenInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  return { top: useContext(HeaderShownContext) ? 0 : top, bottom: useContext(BarContext) ? 0 : bottom };
};
