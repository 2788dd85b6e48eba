import type { ReviveAd } from '../reviveAd';
import { useBannerTracking } from '../useTrackRevive';

export type BannerProps = {
  reviveAd: ReviveAd | null;
  hideReviveAd?: () => void;
  closable?: boolean;
  shouldTrackDisplay?: boolean;
};

/** Props of a banner that can draw its advert. */
export type BannerItemProps = BannerProps & { reviveAd: ReviveAd };

/** Returns the handlers for opening and closing a banner. Each one first reports to the analytics. */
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
