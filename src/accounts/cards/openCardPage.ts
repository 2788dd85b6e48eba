import { ENV, ReactNavigationHelper } from '@zq/core';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { Changed } from './CardPage';
import type { CardLink } from './model';

const inCardsTab = (screen: RouteName, params: object) =>
  ReactNavigationHelper.navigate(Routes.MainAppSection, {
    screen: Routes.Cartes,
    params: { screen, params, initial: false },
  });

export const addressOf = ({ url, hasHttps }: CardLink): string =>
  hasHttps ? url : `${ENV.zqSiteBaseUrl}${url}`;

/** Most of what can be done with a card is done on pages of the bank. They open above the card list. */
export const openCardPage = (page: CardLink | string, changed?: Changed): void =>
  inCardsTab(Routes.GenericWebViewWithNavigationControls, {
    url: addressOf(typeof page === 'string' ? { url: page, hasHttps: false } : page),
    changed,
  });

export const openOppositionPage = (path: string, webViewTitle: string): void =>
  inCardsTab(Routes.OppositionCarteParId, { url: addressOf({ url: path, hasHttps: false }), webViewTitle });
