import type { InitialState, LinkingOptions } from '@react-navigation/native';
import { Platform } from 'react-native';

/**
 * Settings of the navigation library. It doesn't follow links, because `useIncomingLinks` does. It only keeps
 * the history of a browser.
 */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  enabled: Platform.OS === 'web',
  prefixes: [],
  // Route parameters can hold functions and customers' data, so the address bar only contains the number of
  // open screens. The library uses it to find out how far a browser must go back if several screens close at
  // once.
  getPathFromState: (state) => `/?${countScreens(state)}`,
  getStateFromPath: () => undefined,
};

/** Returns the number of screens on top of each other, in all navigators that the customer sees. */
const countScreens = ({ routes, index = routes.length - 1, history }: InitialState): number => {
  const inside = routes[index]?.state;
  return (history?.length ?? index + 1) + (inside ? countScreens(inside) : 0);
};
