import { openLinkInExternalBrowser } from '@zq/core';
import type { Profile } from '@zq/multi-profile';
import { arrive, hasWaitingRoom, openPlace, type Place } from './arrival';
import { EXTERNAL_URL, hasCampaignCode, type RedirectPayload } from './redirectPayload';
import { returnToApproval } from './returnToApproval';

/** Where a code leads, and the same place as a link, without the scheme. */
export type RedirectLink = Place & { path?: string };

export type RedirectScreens = Record<string, (payload: RedirectPayload) => RedirectLink>;

const screens = new Map<string, RedirectScreens[string]>();

/** Opens the place that a payload names. False when its code is unknown: the caller then has to lead elsewhere. */
export const redirect = (payload: RedirectPayload, options?: { replace?: boolean }): boolean => {
  if (payload.DEB_idview === EXTERNAL_URL) {
    openOutside(payload);
    return true;
  }
  const link = getRedirectLink(payload);
  if (!link) {
    return false;
  }
  const params = hasCampaignCode(payload) ? withCampaign(payload.xtor, link.params) : link.params;
  openPlace({ ...link, params }, options);
  return true;
};

/** For what a push brings: whatever is over ends first, and the customer whom it names comes in. */
export const sessionAwareRedirect = (payload: RedirectPayload, profile?: Profile | null): boolean => {
  if (!hasWaitingRoom()) {
    return false;
  }
  const isOutside = payload.DEB_idview === EXTERNAL_URL;
  if (isOutside && !profile) {
    openOutside(payload);
    return true;
  }
  const link = getRedirectLink(payload);
  if (!link && !isOutside) {
    return false;
  }
  // To arrive would end the sign-in that waits for an open approval.
  if (!link || !returnToApproval(link)) {
    void arrive(payload, profile);
  }
  return true;
};

export const getRedirectLink = (payload: RedirectPayload): RedirectLink | undefined => {
  const link = screens.get(payload.DEB_idview)?.(payload);
  return (
    link && {
      ...link,
      shouldAuthenticate: payload.shouldAuthenticate === true || link.shouldAuthenticate === true,
    }
  );
};

export const getPathFromRedirectPayload = (payload: RedirectPayload): string | undefined =>
  getRedirectLink(payload)?.path;

/** A code that is registered again gets the newer place. */
export const registerScreens = (added: RedirectScreens): void =>
  Object.entries(added).forEach(([code, toLink]) => screens.set(code, toLink));

type NestedParameters = { screen?: string; params?: NestedParameters };

/** The screen that shows reports the code, however deep it lies. */
const withCampaign = (xtor: string, parameters: NestedParameters = {}): object => ({
  ...parameters,
  xtor,
  ...(parameters.screen && { params: withCampaign(xtor, parameters.params) }),
});

const openOutside = ({ DEB_url = '' }: RedirectPayload) => void openLinkInExternalBrowser(DEB_url);
