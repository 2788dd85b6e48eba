/*
 * Gathers unread alerts, the new features notice and an advert into one list, and draws each item
 * as a tile of a banner. Until the alerts have an outcome, a placeholder stands in for the row. A
 * tile that is dismissed goes through letGo, which starts the animation, blocks touches for a
 * moment and then calls the hide function of the item's own source. That source changes, and the
 * next render builds a shorter list.
 */
import { Banner, NOTIFICATION_TILE_SPACING, NOTIFICATION_TILE_WIDTH } from '@zq/components';
import { RemoteData, storage } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { ReviveNotificationBanner } from '@/adverts/banners/ReviveNotificationBanner';
import { useRevive } from '@/adverts/useRevive';
import { PriReviveZoneName } from '@/adverts/zones';
import { hideItemLayoutAnimation } from '@/home/widget-frame/hideItemLayoutAnimation';
import { AlertingNotificationItem } from './AlertingNotificationItem';
import { KindNotification, keyOf, listNotifications, type NotificationItem } from './notificationItems';
import { NotificationPlaceholder } from './NotificationPlaceholder';
import { SimpleNotificationItem } from './SimpleNotificationItem';
import { useAlertesNonLues } from './useAlertesNonLues';

/** The row above the widgets: what the customer has not read yet, what is new, and an advert. */
export const NotificationsSlider = observer(() => {
  const [remoteAlertes, markAsRead] = useAlertesNonLues();
  const [ad, hideAd] = useRevive(PriReviveZoneName.PRI_HOME);
  const [areNewFeaturesVisible, hideNewFeatures] = useIsNewFeaturesVisible();
  const isLate = useIsLate(RemoteData.isSuccess(remoteAlertes));
  const [isMoving, startMoving] = useMovingRow();

  // Hooks must run in the same order on each render, so this return comes after them. A failed
  // fetch passes it and continues with no alerts, which leaves room for the other items.
  if (RemoteData.isInitial(remoteAlertes) || RemoteData.isPending(remoteAlertes)) {
    return <NotificationPlaceholder />;
  }

  const alertes = RemoteData.isSuccess(remoteAlertes) ? remoteAlertes.value : [];
  const items = listNotifications({ alertes, areNewFeaturesVisible, ad, isLate });
  const centered = items.length === 1;
  const letGo = (hide: () => unknown) => () => {
    hideItemLayoutAnimation();
    startMoving();
    void hide();
  };

  const renderItem = (item: NotificationItem): ReactNode => {
    // indexOf compares by identity, so the banner has to hand back the very objects of items; a
    // copy would get index -1.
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
    <View pointerEvents={isMoving ? 'none' : 'auto'}>
      <Banner
        items={items}
        itemDimension={NOTIFICATION_TILE_WIDTH + NOTIFICATION_TILE_SPACING}
        keyOf={keyOf}
        renderItem={renderItem}
      />
    </View>
  );
});

/**
 * Storage is read once, when the row mounts. Hiding writes both places: the state removes the tile
 * now, and storage keeps it away at the next mount.
 */
const useIsNewFeaturesVisible = () => {
  const [isVisible, setIsVisible] = useState(() => storage.Global.getItem('isNewFeaturesVisible', false));
  const hide = () => {
    storage.Global.setItem('isNewFeaturesVisible', false);
    setIsVisible(false);
  };
  return [isVisible, hide] as const;
};

/** From then on somebody may be reading the row. */
const LATE_MS = 500;

/** Whether the alerts have been there for a while. Nothing is drawn anew when that comes true. */
const useIsLate = (areAlertesThere: boolean): boolean => {
  // A ref changes without a render, so the value shows up in whichever render comes next: an
  // advert that arrives 300 ms after the alerts still finds false, one at 700 ms finds true.
  const isLate = useRef(false);
  useEffect(() => {
    if (!areAlertesThere) {
      return undefined;
    }
    const wait = setTimeout(() => {
      isLate.current = true;
    }, LATE_MS);
    // If the alerts go away, for example during a new fetch, the wait starts again from zero.
    return () => {
      clearTimeout(wait);
      isLate.current = false;
    };
  }, [areAlertesThere]);
  return isLate.current;
};

const MOVING_MS = 400;

/** While the row closes up, the next card slides under the finger: the second half of a double press is not for it. */
const useMovingRow = () => {
  const [isMoving, setIsMoving] = useState(false);
  // Calls during the wait leave the state true and don't prolong it: calls at 0 and 300 ms both
  // end at 400 ms.
  useEffect(() => {
    if (!isMoving) {
      return undefined;
    }
    const end = setTimeout(() => setIsMoving(false), MOVING_MS);
    return () => clearTimeout(end);
  }, [isMoving]);
  return [isMoving, () => setIsMoving(true)] as const;
};
