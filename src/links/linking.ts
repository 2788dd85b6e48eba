import type { InitialState, LinkingOptions } from '@react-navigation/native';
import { appStateHolder } from '@zq/core';
import { incomingLinks } from '@zq/platform';
import { startAnew } from './arrival';
import { followLink, handleRedirectPayload, showToSessionReplay } from './followLink';
import { config, getLinkState } from './linkState';
import { ACTION_SCHEME, prefixes } from './prefixes';
import { watchSession } from './watchSession';

/** The kit asks again when the screens are drawn anew after a failure, which the link's place may have caused. */
let isStartLinkFollowed = false;

/** Tells the navigation kit which links open the application, and where they lead. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes,
  config,
  // Route parameters can hold functions and customers' data: the address bar only counts the screens. By this number
  // the kit finds out how far a browser has to go back when several of them close at once.
  getPathFromState: (state) => `/?${countScreens(state)}`,
  getStateFromPath: (path) => getLinkState(path),
  // The rest is for phones only: in a browser the kit follows the address alone.
  getInitialURL: async () => {
    const link = isStartLinkFollowed ? null : await incomingLinks.getInitialLink();
    isStartLinkFollowed = true;
    if (!link) {
      return null;
    }
    showToSessionReplay(link);
    appStateHolder.setNavigationMayPendingOnStart(true);
    return handleRedirectPayload(link, ACTION_SCHEME);
  },
  subscribe: () => {
    const stopListening = incomingLinks.listen(followLink);
    const stopWatching = watchSession(() => startAnew({ sessionExpired: true }));
    return () => {
      stopListening();
      stopWatching();
    };
  },
};

/** Those that lie one above the other, in all navigators that the customer sees. */
const countScreens = ({ routes, index = routes.length - 1, history }: InitialState): number => {
  const inside = routes[index]?.state;
  return (history?.length ?? index + 1) + (inside ? countScreens(inside) : 0);
};
