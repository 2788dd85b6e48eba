/*
 * Draws adverts of formats 1, 2 and 4 as tiles, and nothing for other formats or incomplete
 * adverts. The outer component checks the advert and sets the defaults. The inner one connects the
 * presses to `useBanner` and picks the small or the standard layout. A press follows the first
 * target alone.
 */
import { memo } from 'react';
import { ReviveFormat, isDrawable } from '../reviveAd';
import { ReviveSdk } from '../reviveSdk';
import { followFirstTarget } from '../targets';
import { SmallReviveNotificationItem } from './SmallReviveNotificationItem';
import { StandardReviveNotificationItem } from './StandardReviveNotificationItem';
import { useBanner, type BannerItemProps, type BannerProps } from './useBanner';

type Props = BannerProps & { centered?: boolean };

/** Advert as a tile, by itself or among the alerts. */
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

type ItemProps = BannerItemProps & { centered?: boolean; kindSize?: 'standard' | 'small' };

/**
 * The advert arrives as one object, so `memo` skips a render only if the owner passes the same
 * object and the same `hideReviveAd` again.
 */
export const ReviveNotificationBannerItem = memo(
  ({ centered, kindSize = 'standard', ...props }: ItemProps) => {
    const { reviveAd, closable = true } = props;
    const { open, close } = useBanner(props, followFirstTarget);
    // Format 4 arrives as `small`. Formats 1 and 2 share the standard layout, which tells them
    // apart itself.
    const Item = kindSize === 'small' ? SmallReviveNotificationItem : StandardReviveNotificationItem;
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
