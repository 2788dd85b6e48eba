import { Wrapper } from '@zq/components';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import type { BannerLook } from './banners/ReviveBanner';
import { isReviveAdContentValid, type ReviveAd } from './reviveAd';
import type { ReviveZoneName } from './zones';

/** Its code comes with the first advert. */
const ReviveBanner = lazyPiece(() => import('./banners/ReviveBanner').then((module) => module.ReviveBanner));

export type ZoneProps = BannerLook & { reviveZoneName: ReviveZoneName; marginVertical?: true };

type Props = BannerLook & Pick<ZoneProps, 'marginVertical'> & { advert: [ReviveAd | null, () => void] };

/** Draws what a zone holds; nothing, without any room, when that can't be drawn. */
export const ZoneBanner = ({ advert: [ad, hideAd], marginVertical, ...look }: Props) =>
  isReviveAdContentValid(ad) ? (
    <Wrapper marginVertical={marginVertical}>
      <ReviveBanner reviveAd={ad} hideReviveAd={hideAd} {...look} />
    </Wrapper>
  ) : null;
