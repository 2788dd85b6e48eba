import { Platform } from 'react-native';

/** What the assistant reckons with; the bar itself is a little higher. */
export const TAB_BAR_HEIGHT = Platform.OS === 'ios' ? 50 : 56;

type Place = {
  /** Whether the page ends above the tab bar. */
  fromNavBar: boolean;
  insets: { top: number; bottom: number };
};

/** How much more room than it covers an iPhone's keyboard takes from the page. */
export const keyboardOffset = ({ fromNavBar, insets: { top, bottom } }: Place): number => {
  if (!fromNavBar) {
    return 0 - bottom;
  }
  return bottom === 0 ? top : TAB_BAR_HEIGHT;
};
