import { ReviveFormat, isReviveAdContentValid } from '../reviveAd';
import { ReviveBannerFormat3 } from './ReviveBannerFormat3';
import { ReviveBannerFormat5 } from './ReviveBannerFormat5';
import { ReviveImageBanner } from './ReviveImageBanner';
import { ReviveNotificationBanner } from './ReviveNotificationBanner';
import type { BannerProps } from './useBanner';

export type BannerLook = {
  closable?: boolean;
  /** For tiles, which are narrower than the screen. */
  centered?: boolean;
  /** Whether analytics hears that the advert showed. */
  shouldTrackDisplay?: boolean;
  /** What remains of a picture's width on a tablet. */
  shrinkForTablet?: number;
};

type Props = BannerLook & BannerProps;

/** Draws an advert as its format asks. */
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
