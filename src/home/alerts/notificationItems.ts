import { ReviveFormat, isDrawable, type ReviveAd } from '@/web/adverts/reviveAd';
import type { Alerte } from './services';

export const KindNotification = { GENERIC: 0, ALERTING: 1, REVIVE: 2 } as const;

/** Card of the row above the widgets. */
export type NotificationItem =
  | { kind: typeof KindNotification.GENERIC }
  | { kind: typeof KindNotification.ALERTING; alerte: Alerte }
  | { kind: typeof KindNotification.REVIVE; ad: ReviveAd };

type Content = {
  alertes: readonly Alerte[];
  areNewFeaturesVisible: boolean;
  ad: ReviveAd | null;
  /** True if the customer may already be reading the row. */
  isLate: boolean;
};

/**
 * Returns the cards in their order. An advert comes first, but a late one comes last: it must not push away
 * what the customer is reading.
 */
export const listNotifications = ({ alertes, areNewFeaturesVisible, ad, isLate }: Content) => {
  const items: NotificationItem[] = alertes.map((alerte) => ({ kind: KindNotification.ALERTING, alerte }));
  if (areNewFeaturesVisible) {
    items.unshift({ kind: KindNotification.GENERIC });
  }
  // An advert that no card can show would leave a gap.
  if (isDrawable(ad, ReviveFormat.FORMAT_1, ReviveFormat.FORMAT_2, ReviveFormat.FORMAT_4)) {
    const item = { kind: KindNotification.REVIVE, ad };
    items.splice(isLate ? items.length : 0, 0, item);
  }
  return items;
};

export const keyOf = (item: NotificationItem): string =>
  item.kind === KindNotification.ALERTING ? String(item.alerte.idAlerte) : `kind ${item.kind}`;
