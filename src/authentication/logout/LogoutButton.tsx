/*
 * Shows the sign-out icon in a header and signs out at a press, without asking first. The click is
 * reported only if the caller names it.
 */
import { Icon, useComponentsTheme } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, type ClickKey } from '@/analytics';
import { IconBadgeButton } from './IconBadgeButton';
import { signOut } from './signOut';

export const LogoutButton = ({ analyticClickName }: { analyticClickName?: ClickKey }) => {
  const { notification } = useComponentsTheme().components;
  return (
    <IconBadgeButton
      icon={<Icon name="ico_logout" color={notification.iconLigthColor} size={24} />}
      accessibilityLabel="Se déconnecter"
      containerStyle={{ paddingRight: 16 }}
      onPress={() => {
        if (analyticClickName) {
          // Reads the route before the sign-out starts, while it is still the screen that shows
          // the button.
          void AnalyticsService.trackClick(analyticClickName, ReactNavigationHelper.getCurrentRoute()?.name);
        }
        void signOut();
      }}
    />
  );
};
