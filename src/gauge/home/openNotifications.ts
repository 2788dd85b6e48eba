import { trackClickHere } from '@/analytics/trackClickHere';
import { Clicks } from '@/analytics';
import { openSignedIn } from '@/authentication/navigation/openSignedIn';
import { Routes } from '@/navigation/routes';

/** The list lies over the home screen, once the customer has signed in. */
export const openNotifications = (isJaugeConfigurable: boolean): void => {
  trackClickHere(Clicks.GaugeNotifications, { configurationPageJauge: String(isJaugeConfigurable) });
  void openSignedIn({
    screen: Routes.Accueil,
    params: { screen: Routes.Notifications, initial: false },
  });
};
