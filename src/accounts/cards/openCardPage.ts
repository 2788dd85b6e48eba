/*
 * Turns links about cards into complete addresses and opens them in web views on the cards tab.
 */
import { ENV } from '@zq/core';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import type { CardLink } from './model';

/**
 * The path is appended as it stands, with no separator added: "/a" becomes the base address
 * followed by "/a". A complete address is returned unchanged.
 */
export const addressOf = ({ url, hasHttps }: CardLink): string =>
  hasHttps ? url : `${ENV.zqSiteBaseUrl}${url}`;

/** Opens a page of the bank about a card, above the list of cards. */
export const openCardPage = (page: CardLink | string): void =>
  openInTab(Routes.Cartes, Routes.GenericWebViewWithNavigationControls, {
    url: addressOf(typeof page === 'string' ? { url: page, hasHttps: false } : page),
  });

export const openOppositionPage = (path: string, webViewTitle: string): void =>
  openInTab(Routes.Cartes, Routes.OppositionCarteParId, {
    url: addressOf({ url: path, hasHttps: false }),
    webViewTitle,
  });
