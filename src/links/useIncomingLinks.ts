import { incomingLinks } from '@zq/platform';
import { useEffect } from 'react';
import { followLink } from './followLink';
import { readAddress } from './readAddress';
import { startAnew } from './startAnew';
import { watchSession } from './watchSession';

/**
 * True once the link that started the program was followed. After a failure, the screens are drawn again, and
 * this link may have caused it.
 */
let isStartFollowed = false;

/**
 * Lets the next window follow the link that opens it. On Android, "back" closes a window that a link has
 * opened, but the program goes on.
 */
export const forgetStart = (): void => {
  isStartFollowed = false;
};

/**
 * Follows all links on phones and in browsers: the one that started the program, and those that arrive later.
 */
export const useIncomingLinks = (): void =>
  useEffect(() => {
    if (!isStartFollowed) {
      isStartFollowed = true;
      void followStart();
    }
    const stopListening = incomingLinks.listen((link) => void followLink(link));
    const stopWatching = watchSession(() => startAnew({ sessionExpired: true }));
    return () => {
      stopListening();
      stopWatching();
    };
  }, []);

const followStart = async () => {
  // Read at once, because the navigation library replaces the address right afterwards.
  const address = readAddress();
  const link = (await incomingLinks.getInitialLink().catch(() => null)) ?? address;
  if (link) {
    await followLink(link, { isStart: true });
  }
};
