import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { NotificationPlaceholder } from './NotificationPlaceholder';
import { useAlertesNonLues } from './useAlertesNonLues';
import { useIsNewFeaturesVisible } from './useIsNewFeaturesVisible';

/** Until the row is there, keeps its place; but none for a customer to whom it has nothing to tell. */
export const NotificationsPlace = observer(() => {
  const [alertes] = useAlertesNonLues();
  const [areNewFeaturesVisible] = useIsNewFeaturesVisible();
  const hasNoAlert =
    RemoteData.isFailure(alertes) || (RemoteData.isSuccess(alertes) && !alertes.value.length);
  return hasNoAlert && !areNewFeaturesVisible ? null : <NotificationPlaceholder />;
});
