/*
 * Draws one of two controls that share a label and a press handler: a centred link on small
 * devices, otherwise a chevron button. A press reports the click, then the screen, and then
 * navigates to help with the flag about the gauge.
 */
import { ChevronButton, Link } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, Clicks, Screens } from '@/analytics';
import { Routes } from '@/navigation/routes';

type HelpUrgencyLinkProps = {
  isSmallDevice?: boolean;
  isJaugeConfigurable?: boolean;
  /** What the screen event tells besides. */
  analyticsData: { page_category_1: string };
};

const LABEL = 'Aide & Urgence';

/** The way to help for a customer who can't, or need not, sign in. */
export const HelpUrgencyLink = ({
  isSmallDevice = false,
  isJaugeConfigurable = false,
  analyticsData,
}: HelpUrgencyLinkProps) => {
  const open = () => {
    // Read before the navigation below, because afterwards the current route could be the help
    // screen, and the click would name the wrong origin.
    const route = ReactNavigationHelper.getCurrentRoute()?.name;
    void AnalyticsService.trackClick(Clicks.HelpAndUrgency, route, {
      screen: route === Routes.FirstAccessSection ? 'authentification' : 'page-jauge',
      configurationPageJauge: String(isJaugeConfigurable),
    });
    void AnalyticsService.trackScreen(Screens.HelpAndUrgency, analyticsData);
    ReactNavigationHelper.navigate(Routes.HelpUrgency, { isJaugeConfigurable });
  };

  return isSmallDevice ? (
    <Link centered accessibilityLabel={LABEL} onPress={open}>
      {LABEL}
    </Link>
  ) : (
    <ChevronButton kind="up" label={LABEL} accessibilityLabel={LABEL} onPress={open} />
  );
};
