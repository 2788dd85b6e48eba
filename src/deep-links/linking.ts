import type { LinkingOptions } from '@react-navigation/native';
import { appStateHolder } from '@zq/core';
import { incomingLinks } from '@zq/platform';
import { showToSessionReplay, startAnew } from './arrival';
import { followLink, handleRedirectPayload } from './followLink';
import { config, getLinkState } from './linkState';
import { ACTION_SCHEME, prefixes } from './prefixes';
import { watchSession } from './watchSession';

/** The kit asks again when the screens are drawn anew after a failure, which the link's place may have caused. */
let isStartLinkFollowed = false;

/** Tells the navigation kit which links open the application, and where they lead. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes,
  config,
  // Route parameters can hold functions and customers' data: the address bar always shows the start.
  getPathFromState: () => '/',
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
