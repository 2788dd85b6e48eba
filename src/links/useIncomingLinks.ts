import { incomingLinks } from '@zq/platform';
import { useEffect } from 'react';
import { startAnew } from './arrival';
import { followLink } from './followLink';
import { readAddress } from './readAddress';
import { watchSession } from './watchSession';

/** The screens are drawn again after a failure. The link that started the program may have caused it. */
let isStartFollowed = false;

/**
 * Lets the next window follow the link that opens it. On Android, "back" closes a window that a link has opened, but
 * the program goes on.
 */
export const forgetStart = (): void => {
  isStartFollowed = false;
};

/** Follows every link, on phones and in browsers: the one that started the program, and those that reach it later. */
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
  // At once: the navigation kit replaces it right after.
  const address = readAddress();
  const link = (await incomingLinks.getInitialLink().catch(() => null)) ?? address;
  if (link) {
    await followLink(link, { isStart: true });
  }
};
