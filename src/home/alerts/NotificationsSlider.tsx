/*
 * Builds the row of cards from the unread alerts, a flag for the news and an advert. The
 * placeholder stands in until the alerts have settled. `listNotifications` then decides which
 * cards there are and in which order, and `renderItem` picks the component for each kind. Each
 * card gets a `hide` callback wrapped by `letGo`, so the row starts moving before its source drops
 * the card.
 */
import {
  Banner,
  NOTIFICATION_TILE_SPACING,
  NOTIFICATION_TILE_WIDTH,
  useNotificationTileHeight,
} from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReviveNotificationBanner } from '@/web/adverts/banners/ReviveNotificationBanner';
import { useRevive } from '@/web/adverts/useRevive';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { AlertingNotificationItem } from './AlertingNotificationItem';
import { KindNotification, keyOf, listNotifications, type NotificationItem } from './notificationItems';
import { NotificationPlaceholder } from './NotificationPlaceholder';
import { useGlidingEnd, useIsLate, useMovingRow } from './rowMotion';
import { SimpleNotificationItem } from './SimpleNotificationItem';
import { useAlertesNonLues } from './useAlertesNonLues';
import { useIsNewFeaturesVisible } from './useIsNewFeaturesVisible';

/** Row above the widgets, with unread alerts, the news of the application and an advert. */
export const NotificationsSlider = observer(() => {
  const [remoteAlertes, markAsRead] = useAlertesNonLues();
  const [ad, hideAd] = useRevive(PriReviveZoneName.PRI_HOME);
  const [areNewFeaturesVisible, hideNewFeatures] = useIsNewFeaturesVisible();
  const isLate = useIsLate(RemoteData.isSuccess(remoteAlertes));
  const [isMoving, startMoving] = useMovingRow();
  // As high as the placeholder, even while the last card disappears.
  const minHeight = useNotificationTileHeight() + 32;
  const isWaiting = useGlidingEnd(!RemoteData.isSettled(remoteAlertes));

  // This return must stay below all hooks, because React needs the same hooks in the same order on
  // every render.
  if (isWaiting) {
    return <NotificationPlaceholder />;
  }

  // Without a value the list is empty, so the news and the advert can still fill the row.
  const alertes = RemoteData.getValue(remoteAlertes) ?? [];
  const items = listNotifications({ alertes, areNewFeaturesVisible, ad, isLate });
  // After the last card is closed, `isMoving` keeps the empty view at its minimum height for 400
  // ms. Only then does the row vanish.
  if (items.length === 0 && !isMoving) {
    return null;
  }
  const centered = items.length === 1;
  // `startMoving` goes first, so that the layout animation is requested before the list changes.
  // Whatever `hide` returns is dropped, so nobody waits for it here.
  const letGo = (hide: () => unknown) => () => {
    startMoving();
    void hide();
  };

  const renderItem = (item: NotificationItem): ReactNode => {
    // `indexOf` compares by identity, so it needs the very objects of `items`. With the news and
    // two alerts, the first alert has the index 1.
    const place = { index: items.indexOf(item), centered };
    switch (item.kind) {
      case KindNotification.GENERIC:
        return <SimpleNotificationItem {...place} hide={letGo(hideNewFeatures)} />;
      case KindNotification.ALERTING:
        return (
          <AlertingNotificationItem
            {...place}
            alerte={item.alerte}
            hide={letGo(() => markAsRead(item.alerte.idAlerte))}
          />
        );
      // Only the advert is left here, which is why `item.ad` can be read.
      default:
        return (
          <ReviveNotificationBanner
            reviveAd={item.ad}
            hideReviveAd={letGo(hideAd)}
            centered={centered}
            shouldTrackDisplay={false}
          />
        );
    }
  };
  return (
    <View pointerEvents={isMoving ? 'none' : 'auto'} style={{ minHeight }}>
      <Banner
        isWindowWide
        items={items}
        itemDimension={NOTIFICATION_TILE_WIDTH + NOTIFICATION_TILE_SPACING}
        keyOf={keyOf}
        renderItem={renderItem}
      />
    </View>
  );
});
