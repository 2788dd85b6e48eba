import type { InitialState, LinkingOptions } from '@react-navigation/native';
import { Platform } from 'react-native';

/** The navigation kit follows no link: `useIncomingLinks` does. It only keeps the history of a browser. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  enabled: Platform.OS === 'web',
  prefixes: [],
  // Route parameters can hold functions and customers' data: the address bar only counts the screens. By this number
  // the kit finds out how far a browser has to go back when several of them close at once.
  getPathFromState: (state) => `/?${countScreens(state)}`,
  getStateFromPath: () => undefined,
};

/** Those that lie one above the other, in all navigators that the customer sees. */
const countScreens = ({ routes, index = routes.length - 1, history }: InitialState): number => {
  const inside = routes[index]?.state;
  return (history?.length ?? index + 1) + (inside ? countScreens(inside) : 0);
};
