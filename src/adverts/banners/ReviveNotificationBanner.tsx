/*
 * Shows an advert of one of three formats as a notification tile. The outer component filters the
 * formats and picks the size; the inner one adds tracking and the actions, then hands over to the
 * small or the standard layout. Unlike the strip banner, a press follows only the first target.
 */
import { memo } from 'react';
import { ReviveFormat, isDrawable, type ReviveAd } from '../reviveAd';
import { ReviveSdk } from '../reviveSdk';
import { followFirstTarget } from '../targets';
import { useBannerTracking } from '../useTrackRevive';
import { SmallReviveNotificationItem } from './SmallReviveNotificationItem';
import { StandardReviveNotificationItem } from './StandardReviveNotificationItem';

type Props = {
  reviveAd: ReviveAd | null;
  hideReviveAd?: () => void;
  centered?: boolean;
  closable?: boolean;
  shouldTrackDisplay?: boolean;
};

/** An advert as a tile, alone or among the alerts. */
export const ReviveNotificationBanner = ({
  reviveAd,
  hideReviveAd,
  centered = true,
  closable = true,
  shouldTrackDisplay = true,
}: Props) =>
  isDrawable(reviveAd, ReviveFormat.FORMAT_1, ReviveFormat.FORMAT_2, ReviveFormat.FORMAT_4) ? (
    <ReviveNotificationBannerItem
      {...{ reviveAd, hideReviveAd, centered, closable, shouldTrackDisplay }}
      kindSize={reviveAd.format === ReviveFormat.FORMAT_4 ? 'small' : 'standard'}
    />
  ) : null;

/**
 * The advert can't be null here, so whoever renders the item directly has to check it first.
 */
type ItemProps = Props & { reviveAd: ReviveAd; kindSize?: 'standard' | 'small' };

/**
 * `memo` compares props by identity, so a new `hideReviveAd` function on each render defeats it.
 * The format isn't read here: without `kindSize`, a `FORMAT_4` advert gets the standard layout.
 */
export const ReviveNotificationBannerItem = memo(
  ({
    reviveAd,
    hideReviveAd,
    centered,
    closable = true,
    shouldTrackDisplay = true,
    kindSize = 'standard',
  }: ItemProps) => {
    const { trackClickOpenAd, trackClickHideAd } = useBannerTracking(reviveAd, shouldTrackDisplay);
    const open = () => {
      trackClickOpenAd();
      followFirstTarget(reviveAd);
    };
    const close = () => {
      trackClickHideAd();
      hideReviveAd?.();
    };
    const Item = kindSize === 'small' ? SmallReviveNotificationItem : StandardReviveNotificationItem;
    // The advert's fields are spread first, so the props below win if a name occurs in both.
    return (
      <Item
        {...reviveAd}
        zqSiteBaseUrl={ReviveSdk.getZqSiteBaseUrl()}
        onPress={open}
        closable={closable}
        centered={centered}
        onPressClose={close}
      />
    );
  },
);
