/*
 * Reports the click, then opens the notifications in the home tab by way of the sign-in.
 */
import { openSignedIn } from '@/security/authentication/navigation/openSignedIn';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { inHomeTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';

/** Opens the notifications over the home page, after a sign-in. */
export const openNotifications = (isJaugeConfigurable: boolean): void => {
  // Comes before the sign-in, so the click counts even if the customer gives up there.
  trackClickHere(Clicks.GaugeNotifications, { configurationPageJauge: String(isJaugeConfigurable) });
  void openSignedIn(inHomeTab(Routes.Notifications));
};
