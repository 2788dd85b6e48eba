/*
 * Subscribes to links while a screen is mounted and passes each through the same steps: length and
 * `canOpenURL`, then the screen's own schemes, then the dispatcher.
 */
import { incomingLinks, useLatest } from '@zq/platform';
import { useEffect } from 'react';
import { harmlessPayload } from './harmlessPayload';
import { extractPayloadFromURL, isOfUsualLength } from './readPayload';
import { redirect } from './redirect';
import type { RedirectPayload } from './redirectPayload';

type Settings = {
  dispatcher: { redirect: (payload: RedirectPayload) => unknown };
  onRedirectPerformed?: () => void;
  customUrlSchemeHandler?: {
    customUrlSchemes: readonly string[];
    /** Returns true if it has handled the link. */
    handleCustomUrlScheme: (scheme: string, rest: string) => boolean;
  };
  canOpenURL?: (url: string) => boolean;
};

/** Lets a screen follow links itself while it is open, including the one that started the program. */
export const useDeepLinkUrlHandler = (settings: Settings = { dispatcher: { redirect } }): void => {
  // The effect reads the settings through this reference when a link arrives, so callers may pass
  // a new object at each render.
  const latest = useLatest(settings);
  useEffect(() => {
    const follow = (url: string) => handle(url, latest.current);
    const stopListening = incomingLinks.listen(follow);
    // Having no first link is normal, and a failure to read it is ignored. Later links still
    // arrive through the listener.
    incomingLinks.getInitialLink().then(
      (url) => url && follow(url),
      () => {},
    );
    return stopListening;
  }, [latest]);
};

const handle = (
  url: string,
  { dispatcher, onRedirectPerformed, customUrlSchemeHandler, canOpenURL = () => true }: Settings,
) => {
  if (!isOfUsualLength(url) || !canOpenURL(url)) {
    return;
  }
  // Without `://` in the link, `scheme` is the whole text and `rest` is empty.
  const [scheme, rest = ''] = url.split('://');
  const isDealtWith =
    customUrlSchemeHandler?.customUrlSchemes.includes(scheme) &&
    customUrlSchemeHandler.handleCustomUrlScheme(scheme, rest);
  // Also true if there is no handler, if the scheme isn't in its list, or if it returned false.
  if (!isDealtWith) {
    // The payload comes from outside the program, so it passes through `harmlessPayload` before
    // the dispatcher sees it.
    dispatcher.redirect(harmlessPayload(extractPayloadFromURL(url)));
    onRedirectPerformed?.();
  }
};
