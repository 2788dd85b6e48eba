import { incomingLinks } from '@zq/platform';
import { useEffect } from 'react';
import { followLink } from './followLink';
import { linking } from './linking';

/** In a browser the kit follows the address alone: links and the session are watched here, as on a phone. */
export const useBrowserLinks = (): void =>
  useEffect(() => {
    void incomingLinks.getInitialLink().then((link) => (link ? followLink(link) : undefined));
    return linking.subscribe?.(() => {});
  }, []);
