import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { NotificationPlaceholder } from './NotificationPlaceholder';
import { useAlertesNonLues } from './useAlertesNonLues';
import { useIsNewFeaturesVisible } from './useIsNewFeaturesVisible';

/** Placeholder for the row until it can be drawn. It takes no room if there are neither alerts nor news. */
export const NotificationsPlace = observer(() => {
  const [alertes] = useAlertesNonLues();
  const [areNewFeaturesVisible] = useIsNewFeaturesVisible();
  const hasNoAlert =
    RemoteData.isFailure(alertes) || (RemoteData.isSuccess(alertes) && !alertes.value.length);
  return hasNoAlert && !areNewFeaturesVisible ? null : <NotificationPlaceholder />;
});
