import { Wrapper } from '@zq/components';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import type { BannerLook } from './banners/ReviveBanner';
import { isReviveAdContentValid, type ReviveAd } from './reviveAd';
import type { ReviveZoneName } from './zones';

/** Loaded together with the first advert. */
const ReviveBanner = lazyPiece(() => import('./banners/ReviveBanner').then((module) => module.ReviveBanner));

export type ZoneProps = BannerLook & { reviveZoneName: ReviveZoneName; marginVertical?: true };

type Props = BannerLook & Pick<ZoneProps, 'marginVertical'> & { advert: [ReviveAd | null, () => void] };

/** Banner with the advert of a zone. It takes no room if the advert is missing or incomplete. */
export const ZoneBanner = ({ advert: [ad, hideAd], marginVertical, ...look }: Props) =>
  isReviveAdContentValid(ad) ? (
    <Wrapper marginVertical={marginVertical}>
      <ReviveBanner reviveAd={ad} hideReviveAd={hideAd} {...look} />
    </Wrapper>
  ) : null;
