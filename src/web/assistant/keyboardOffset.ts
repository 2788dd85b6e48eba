import { Platform } from 'react-native';

/** Height that the assistant's panel leaves free for the tab bar. The bar itself is a little higher. */
export const TAB_BAR_HEIGHT = Platform.OS === 'ios' ? 50 : 56;

type Place = {
  /** True in the panel above the tab bar, false in full screen. */
  fromNavBar: boolean;
  insets: { top: number; bottom: number };
};

/**
 * Returns the `keyboardVerticalOffset` for an iPhone. React Native measures the page from the top of its
 * parent, but the keyboard from the top of the screen. In the panel, the offset makes up for the room above
 * it. In full screen, it takes off the room at the device's lower edge, which the keyboard covers.
 */
export const keyboardOffset = ({ fromNavBar, insets: { top, bottom } }: Place): number => {
  if (!fromNavBar) {
    return 0 - bottom;
  }
  return bottom === 0 ? top : TAB_BAR_HEIGHT;
};
