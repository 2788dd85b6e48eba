import { received } from '../received';
import type { IncomingLinks } from './types';

/**
 * Links for browsers, which don't pass "zqaction://" addresses to a page. The address "/lien?url=…" starts
 * the program with a link. `__platform.openApplicationLink` opens one while it runs.
 */
export const incomingLinks: IncomingLinks = {
  getInitialLink: async () =>
    window.location.pathname === '/lien' ? new URLSearchParams(window.location.search).get('url') : null,
  listen: (follow) => {
    received.openApplicationLink = follow;
    return () => {
      received.openApplicationLink = undefined;
    };
  },
};
