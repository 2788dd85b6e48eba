import { Platform } from 'react-native';

/** Height that the assistant's panel leaves free for the tab bar. The bar itself is a little higher. */
export const TAB_BAR_HEIGHT = Platform.OS === 'ios' ? 50 : 56;

type Place = {
  /** True in the panel above the tab bar, false in full screen. */
  fromNavBar: boolean;
  insets: { top: number; bottom: number };
};

/**
 * Returns the height that an iPhone's keyboard takes from the page in addition to the part that it covers.
 */
export const keyboardOffset = ({ fromNavBar, insets: { top, bottom } }: Place): number => {
  if (!fromNavBar) {
    return 0 - bottom;
  }
  return bottom === 0 ? top : TAB_BAR_HEIGHT;
};
