import { ENV, isIOS, parseJson, storage } from '@zq/core';
import { getProfileForClientNotificationID, switchToProfile } from '@zq/multi-profile';
import { crashlytics, type Payload, type ReceivedNotification } from '@zq/platform';
import { beginArrival } from '@/links/arrival';
import { extractPayloadFromURL, extractURLappLinkTrack } from '@/links/readPayload';
import { getRedirectLink, redirect, sessionAwareRedirect } from '@/links/redirect';
import { EXTERNAL_URL, type RedirectPayload } from '@/links/redirectPayload';
import { startAnew } from '@/links/startAnew';
import { trackDeeplink } from '@/shared/analytics';
import { forgetForChosen } from '@/shared/session/session';

const BLOCK = 'com.batch';
const IOS_PAUSE_MS = 500;

/** True if the push comes from the engagement service, which adds a block of its own. */
export const isEngagementPush = (data: Payload): boolean =>
  typeof data[BLOCK] === 'string' || (typeof data[BLOCK] === 'object' && data[BLOCK] !== null);

/**
 * Opens the place of a tapped push. If this device knows the customer to whom it was sent, it opens for them.
 */
export const handleBatchPushNotification = async ({
  data,
}: Pick<ReceivedNotification, 'data'>): Promise<void> => {
  const link = readLink(data);
  if (link === undefined) {
    return;
  }
  // The push may have started the program, which first updates the stored data.
  await storage.Global.isReady();
  await storage.User.isReady();
  const { customId, xtor } = data as { customId?: string; xtor?: unknown };
  const profile = await getProfileForClientNotificationID(customId, 'idStat');

  if (!profile || !link) {
    storage.Global.setItem('shouldEnrollUsersPush', true);
  }
  if (!link) {
    return;
  }
  const target = readTarget(link);
  reportCampaign(target, xtor);
  if (!profile) {
    await openTarget(target);
    return;
  }
  if (!leadsSomewhere(target.place)) {
    return;
  }
  if (isIOS) {
    await new Promise((resolve) => setTimeout(resolve, IOS_PAUSE_MS));
  }
  if (target.isTracked) {
    await switchToProfile(profile, ENV.zqSiteBaseUrl);
    forgetForChosen();
    // The screens below still contain data of the former customer.
    startAnew();
    await openTarget(target);
  } else {
    sessionAwareRedirect(target.place, profile);
  }
};

/** True if this version of the application knows the place. Otherwise, the customer stays where they are. */
const leadsSomewhere = (place: RedirectPayload): boolean =>
  place.DEB_idview === EXTERNAL_URL || getRedirectLink(place) !== undefined;

/** Returns an empty text if there is no link, and undefined if the block can't be read. */
const readLink = ({ [BLOCK]: block }: Payload): string | undefined => {
  const record = readRecord(block);
  return record && (typeof record.l === 'string' ? record.l : '');
};

/** Reads a record of a push. Android brings each as a JSON text, an iPhone as it is. */
const readRecord = (value: unknown): { [field: string]: unknown } | undefined => {
  const record = typeof value === 'string' ? parseJson(value) : value;
  return typeof record === 'object' && record !== null ? { ...record } : undefined;
};

type Target = {
  place: RedirectPayload;
  /** Address for the analytics. */
  webLink: string | undefined;
  isTracked: boolean;
};

const readTarget = (link: string): Target => {
  const tracked = extractURLappLinkTrack(link);
  if (tracked) {
    return { place: tracked.appLink, webLink: tracked.webLink, isTracked: true };
  }
  const place = extractPayloadFromURL(link);
  return { place, webLink: place.DEB_url, isTracked: false };
};

/** Reports the push's own campaign, or that of its link if the push names none. */
const reportCampaign = ({ place, webLink }: Target, xtor: unknown): void =>
  trackDeeplink(webLink, xtor == null ? place.xtor : readRecord(xtor));

/** Opens the place that a link names. If it names none, the customer stays where they are. */
const openTarget = async ({ place, isTracked }: Target): Promise<void> => {
  try {
    if (!isTracked) {
      sessionAwareRedirect(place);
      return;
    }
    if (place.DEB_idview !== EXTERNAL_URL && getRedirectLink(place)) {
      await beginArrival();
    }
    redirect(place);
  } catch (error) {
    crashlytics.recordError(error, 'notificationHandler#redirectWithDeeplink');
  }
};
