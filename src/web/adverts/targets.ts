import { ReactNavigationHelper, openLinkInExternalBrowser, prependUrlSlashIfNecessary } from '@zq/core';
import { redirect } from '@/links/redirect';
import { isValidRedirectPayload } from '@/links/redirectPayload';
import type { ReviveAd } from './reviveAd';
import { ReviveSdk } from './reviveSdk';

/** Opens a page of the bank's site inside the application. */
export const openSiteLink = (link: string): void =>
  ReactNavigationHelper.navigate(ReviveSdk.getWebviewLinkRouteName() ?? '', {
    webViewTitle: '',
    url: `${ReviveSdk.getZqSiteBaseUrl() ?? ''}${prependUrlSlashIfNecessary(link)}`,
  });

/** Opens a place in the application. Returns false if the payload can't be read. */
export const openPayload = (payload: NonNullable<ReviveAd['redirectPayload']>): boolean => {
  try {
    const place: unknown = typeof payload === 'string' ? JSON.parse(payload) : payload;
    if (isValidRedirectPayload(place)) {
      redirect(place);
    }
    return true;
  } catch {
    return false;
  }
};

const targetsOf = ({ link, redirectPayload, linkNavigator }: ReviveAd): (() => unknown)[] => [
  ...(link ? [() => openSiteLink(link)] : []),
  ...(redirectPayload ? [() => openPayload(redirectPayload)] : []),
  ...(linkNavigator ? [() => openLinkInExternalBrowser(linkNavigator)] : []),
];

export const followFirstTarget = (ad: ReviveAd): void => void targetsOf(ad)[0]?.();

/**
 * Opens all targets of an advert: a page, a place over it, and the phone's browser. They open one after the
 * other, because a browser's history would keep only one of two screens that open together.
 */
export const followEveryTarget = async (ad: ReviveAd): Promise<void> => {
  for (const follow of targetsOf(ad)) {
    void follow();
    await new Promise((resolve) => setTimeout(resolve));
  }
};
