import { openLinkInExternalBrowser } from '@zq/core';
import type { Profile } from '@zq/multi-profile';
import { arrive, hasWaitingRoom, openPlace, type Place } from './arrival';
import { EXTERNAL_URL, hasCampaignCode, type RedirectPayload } from './redirectPayload';
import { returnToApproval } from './returnToApproval';

/** Place that opens for a code of a payload. `path` is the link to the same place, without the scheme. */
export type RedirectLink = Place & { path?: string };

export type RedirectScreens = Record<string, (payload: RedirectPayload) => RedirectLink>;

const screens = new Map<string, RedirectScreens[string]>();

/**
 * Opens the place that a payload names. Returns false if its code is unknown, so that the caller can open
 * something else.
 */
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

/**
 * Opens the place that a push names. Before that, an expired session ends, and the customer whom the push
 * names enters.
 */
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
  // `arrive` would end the sign-in that waits for this approval.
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

/** Registers places by their codes. If a code is registered twice, the newer place counts. */
export const registerScreens = (added: RedirectScreens): void =>
  Object.entries(added).forEach(([code, toLink]) => screens.set(code, toLink));

type NestedParameters = { screen?: string; params?: NestedParameters };

/** Adds the campaign code to the parameters at each level, because the innermost screen reports it. */
const withCampaign = (xtor: string, parameters: NestedParameters = {}): object => ({
  ...parameters,
  xtor,
  ...(parameters.screen && { params: withCampaign(xtor, parameters.params) }),
});

const openOutside = ({ DEB_url = '' }: RedirectPayload) => void openLinkInExternalBrowser(DEB_url);
