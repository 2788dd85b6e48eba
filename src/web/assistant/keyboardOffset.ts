import { Platform } from 'react-native';

/** What the assistant reckons with; the bar itself is a little higher. */
export const TAB_BAR_HEIGHT = Platform.OS === 'ios' ? 50 : 56;

type Place = {
  /** Whether the page ends above the tab bar. */
  fromNavBar: boolean;
  insets: { top: number; bottom: number };
  system: { os: string; version: number };
};

/** From here on Android draws the application behind its own bars. */
const EDGE_TO_EDGE = 35;

/** How much more room than it covers the keyboard takes from the page. */
export const keyboardOffset = ({ fromNavBar, insets: { top, bottom }, system }: Place): number => {
  if (!fromNavBar) {
    return 0 - bottom;
  }
  if (system.os === 'android') {
    return system.version >= EDGE_TO_EDGE ? bottom : TAB_BAR_HEIGHT - 16;
  }
  return bottom === 0 ? top : TAB_BAR_HEIGHT;
};
