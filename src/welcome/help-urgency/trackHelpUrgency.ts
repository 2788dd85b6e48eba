/*
 * Records a request for help as a click and a screen view. The click takes its screen from the
 * current route, the view from `page`.
 */
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';

/** Page on which the customer asked for help, for the analytics. */
export type HelpUrgencyPage = { page_category_1: string };

export const trackHelpUrgency = (isJaugeConfigurable: boolean, page: HelpUrgencyPage): void => {
  // Without a current route this is false, and the click counts as coming from the gauge page.
  const isFirstAccess = ReactNavigationHelper.getCurrentRoute()?.name === Routes.FirstAccessSection;
  trackClickHere(Clicks.HelpAndUrgency, {
    screen: isFirstAccess ? 'authentification' : 'page-jauge',
    configurationPageJauge: String(isJaugeConfigurable),
  });
  void AnalyticsService.trackScreen(Screens.HelpAndUrgency, page);
};
