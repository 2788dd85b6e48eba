import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BarContext = createContext(false);

/** Around screens that end at a bar, which keeps clear of the bottom edge for them. */
export const AboveBar = BarContext.Provider;

/** How much of a screen lies under the device's own bars. Sheets and menus cover the bar: they ask the device. */
export const useScreenInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  return { top, bottom: useContext(BarContext) ? 0 : bottom };
};
