import { getActionFromState } from '@react-navigation/native';
import { encodeQuery } from '@zq/core';
import { crashlytics, openNotificationSettings, sessionReplay, splashScreen } from '@zq/platform';
import { trackDeeplink } from '@/shared/analytics';
import type { RouteName } from '@/shared/navigation/routes';
import { beginArrival, openPlace } from './arrival';
import { harmlessPayload } from './harmlessPayload';
import { rootScreens } from './linkPlaces';
import { config, getLinkTarget } from './linkState';
import { ACTION_SCHEME, prefixes } from './prefixes';
import { extractPayloadFromURL, extractURLappLinkTrack, isOfUsualLength } from './readPayload';
import { getRedirectLink, redirect } from './redirect';
import { EXTERNAL_URL, hasCampaignCode } from './redirectPayload';

/** Opens the place that a link names. */
export const followLink = async (link: string, { isStart = false } = {}): Promise<void> => {
  if (!isOfUsualLength(link)) {
    return;
  }
  showToSessionReplay(link, isStart);
  await beginArrival();
  if (!isStart && link.includes('/reglages/notifications')) {
    void openNotificationSettings();
    return;
  }
  const place = handleRedirectPayload(link, ACTION_SCHEME);
  if (place) {
    openPath(place);
  }
};

/**
 * Passes the link to the session replay, because some links are only for that service. A failure there never
 * stops the link, and isn't recorded at the start.
 */
const showToSessionReplay = (link: string, isStart: boolean) => {
  try {
    sessionReplay.handleLink(link);
  } catch (error) {
    if (!isStart && error instanceof Error) {
      crashlytics.recordError(error, 'linking#csLinkingEvent');
    }
  }
};

/**
 * Returns the link to the place that a payload names, or the link itself if it has no payload. Returns null
 * if the link has already been followed.
 */
export const handleRedirectPayload = (link: string, scheme: string): string | null => {
  const tracked = extractURLappLinkTrack(link);
  if (tracked) {
    redirect(harmlessPayload(tracked.appLink));
    trackDeeplink(tracked.webLink);
    return null;
  }
  const payload = harmlessPayload(extractPayloadFromURL(link));
  const { DEB_url, xtor } = payload;
  if (payload.DEB_idview === EXTERNAL_URL) {
    redirect(payload);
    trackDeeplink(DEB_url, xtor);
    return null;
  }
  const place = getRedirectLink(payload);
  if (place?.shouldAuthenticate) {
    // The path alone doesn't say that the place needs a sign-in. The screen behind this path also reports the
    // link.
    return `${scheme}://${rootScreens.SessionAwareRedirect}?${encodeQuery({ redirectPayload: JSON.stringify(payload) })}`;
  }
  if (!place?.path) {
    return link;
  }
  trackDeeplink(DEB_url, xtor);
  const campaign = hasCampaignCode(payload) ? encodeQuery({ xtor }) : '';
  return `${scheme}://${[place.path, campaign].filter(Boolean).join(place.path.includes('?') ? '&' : '?')}`;
};

const openPath = (link: string) => {
  const prefix = prefixes.find((candidate) => link.toLowerCase().startsWith(candidate)) ?? link;
  const target = getLinkTarget(link.slice(prefix.length));
  if (!target) {
    return;
  }
  splashScreen.hide();
  if (target.page && redirect(target.page)) {
    return;
  }
  const action = getActionFromState(target.state, config);
  if (action?.type === 'NAVIGATE') {
    openPlace({ screen: action.payload.name as RouteName, params: action.payload.params });
  }
};
