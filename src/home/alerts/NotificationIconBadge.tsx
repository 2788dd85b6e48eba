import { Icon, useComponentsTheme } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconBadgeButton } from '@/security/authentication/logout/IconBadgeButton';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { useNouvellesAlertes } from './useNouvellesAlertes';

type Props = {
  analyticClickName: ClickKey;
  /** "light" for the header, "dark" for a light tile. */
  kind: 'light' | 'dark';
  /** False if the element around the bell handles the press. */
  pressable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Bell with the number of new alerts. A press opens the list of notifications, or the alert if there is only
 * one.
 */
export const NotificationIconBadge = observer(
  ({ analyticClickName, kind, pressable = true, containerStyle }: Props) => {
    const [nouvelles, resetCompteur] = useNouvellesAlertes();
    const { compteur, message } = RemoteData.getValue(nouvelles) ?? {};

    const open = () => {
      if (RemoteData.isSuccess(nouvelles)) {
        trackClickHere(analyticClickName);
      }
      if (message?.code === 'detail-alerte' && message.idAlerte != null) {
        openInTab(Routes.Accueil, Routes.NotificationsDetail, { idAlerte: String(message.idAlerte) });
      } else {
        openInTab(Routes.Accueil, Routes.Notifications);
      }
      resetCompteur();
    };
    return (
      <IconBadgeButton
        icon={<NotificationIcon kind={kind} />}
        count={compteur ?? 0}
        kind={kind}
        accessibilityLabel="Centre de notifications"
        onPress={pressable ? open : undefined}
        containerStyle={containerStyle}
      />
    );
  },
);

export const NotificationIcon = ({ kind }: Pick<Props, 'kind'>) => {
  const { iconLigthColor, iconDarkColor } = useComponentsTheme().components.notification;
  return <Icon name="ico_notification" color={kind === 'light' ? iconLigthColor : iconDarkColor} size={24} />;
};
