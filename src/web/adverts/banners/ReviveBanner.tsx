import { ReviveFormat, isReviveAdContentValid } from '../reviveAd';
import { ReviveBannerFormat3 } from './ReviveBannerFormat3';
import { ReviveBannerFormat5 } from './ReviveBannerFormat5';
import { ReviveImageBanner } from './ReviveImageBanner';
import { ReviveNotificationBanner } from './ReviveNotificationBanner';
import type { BannerProps } from './useBanner';

export type BannerLook = {
  closable?: boolean;
  /** Only for tiles, which are narrower than the screen. */
  centered?: boolean;
  /** True if the analytics report that the advert appeared. */
  shouldTrackDisplay?: boolean;
  /** Factor for the width of a picture on a tablet. */
  shrinkForTablet?: number;
};

type Props = BannerLook & BannerProps;

/** Banner that draws an advert in its format. */
export const ReviveBanner = ({ centered, shrinkForTablet, ...banner }: Props) => {
  const { reviveAd, shouldTrackDisplay } = banner;
  if (!isReviveAdContentValid(reviveAd)) {
    return null;
  }
  switch (reviveAd.format) {
    case ReviveFormat.FORMAT_2:
      return <ReviveImageBanner {...{ reviveAd, shouldTrackDisplay, shrinkForTablet }} />;
    case ReviveFormat.FORMAT_3:
      return <ReviveBannerFormat3 {...banner} />;
    case ReviveFormat.FORMAT_5:
      return <ReviveBannerFormat5 {...banner} />;
    default:
      return <ReviveNotificationBanner {...banner} centered={centered} />;
  }
};
