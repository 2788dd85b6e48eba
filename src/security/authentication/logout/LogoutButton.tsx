/*
 * Draws the sign-out icon and, when pressed, reports the click and then starts `signOut`. It
 * builds on `IconBadgeButton`, which treats it as a button because it gets a handler and isn't
 * disabled.
 */
import { Icon, useComponentsTheme } from '@zq/components';
import { type ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { IconBadgeButton } from './IconBadgeButton';
import { signOut } from './signOut';

export const LogoutButton = ({ analyticClickName }: { analyticClickName?: ClickKey }) => {
  const { notification } = useComponentsTheme().components;
  return (
    <IconBadgeButton
      icon={<Icon name="ico_logout" color={notification.iconLigthColor} size={24} />}
      accessibilityLabel="Se déconnecter"
      containerStyle={{ paddingRight: 16 }}
      hitSlop={WITHIN_THE_SCREEN}
      onPress={() => {
        // Without a name the press isn't tracked, but the sign-out still runs.
        if (analyticClickName) {
          trackClickHere(analyticClickName);
        }
        void signOut();
      }}
    />
  );
};

// The button reaches the right edge. Beyond it, a browser could scroll the whole screen sideways.
const WITHIN_THE_SCREEN = { top: 10, bottom: 10, left: 10 };
