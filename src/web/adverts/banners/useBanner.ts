import type { ReviveAd } from '../reviveAd';
import { useBannerTracking } from '../useTrackRevive';

export type BannerProps = {
  reviveAd: ReviveAd | null;
  hideReviveAd?: () => void;
  closable?: boolean;
  shouldTrackDisplay?: boolean;
};

/** Once it is known that the banner can draw the advert. */
export type BannerItemProps = BannerProps & { reviveAd: ReviveAd };

/** What a banner does when it is pressed or closed: analytics hears of it first. */
export const useBanner = (
  { reviveAd, hideReviveAd, shouldTrackDisplay = true }: BannerItemProps,
  follow: (ad: ReviveAd) => unknown,
) => {
  const { trackClickOpenAd, trackClickHideAd } = useBannerTracking(reviveAd, shouldTrackDisplay);
  return {
    open: () => {
      trackClickOpenAd();
      follow(reviveAd);
    },
    close: () => {
      trackClickHideAd();
      hideReviveAd?.();
    },
  };
};
