import { getActionFromState } from '@react-navigation/native';
import { encodeQuery } from '@zq/core';
import { crashlytics, openNotificationSettings, sessionReplay } from '@zq/platform';
import { trackDeeplink } from '@/shared/analytics';
import type { RouteName } from '@/shared/navigation/routes';
import { beginArrival, openPlace } from './arrival';
import { harmlessPayload } from './harmlessPayload';
import { rootScreens } from './linkPlaces';
import { config, getLinkState } from './linkState';
import { ACTION_SCHEME, prefixes } from './prefixes';
import { extractPayloadFromURL, extractURLappLinkTrack, isOfUsualLength } from './readPayload';
import { getRedirectLink, redirect } from './redirect';
import { EXTERNAL_URL, hasCampaignCode } from './redirectPayload';

/** Opens what a link names. */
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

/** Some links are for that service alone. Its failures never stop a link, and at the start they are nobody's news. */
const showToSessionReplay = (link: string, isStart: boolean) => {
  try {
    sessionReplay.handleLink(link);
  } catch (error) {
    if (!isStart && error instanceof Error) {
      crashlytics.recordError(error, 'linking#csLinkingEvent');
    }
  }
};

/** The link to the place that a payload names; the link itself without one; null when it has been dealt with. */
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
    // The path alone would forget that it asks for a sign-in. The screen behind it reports the link.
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
  const state = getLinkState(link.slice(prefix.length));
  const action = state && getActionFromState(state, config);
  if (action?.type === 'NAVIGATE') {
    openPlace({ screen: action.payload.name as RouteName, params: action.payload.params });
  }
};
