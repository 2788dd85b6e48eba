import { received } from '../received';
import type { IncomingLinks } from './types';

/**
 * A browser hands no "zqaction://" to a page. Here the address "/lien?url=…" starts the program with a link, and
 * `__platform.openApplicationLink` brings one to it while it runs.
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
