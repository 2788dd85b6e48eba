import { Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { lazyPiece } from '@/navigation/lazyScreen';
import type { BannerLook } from './banners/ReviveBanner';
import { isReviveAdContentValid } from './reviveAd';
import { useRevive } from './useRevive';
import type { ReviveZoneName } from './zones';

/** Its code comes with the first advert. */
const ReviveBanner = lazyPiece(() => import('./banners/ReviveBanner').then((module) => module.ReviveBanner));

type Props = BannerLook & { reviveZoneName: ReviveZoneName; marginVertical?: true };

/** The place that a screen keeps for an advert; without one it takes no room. */
export const ReviveZone = observer(({ reviveZoneName, marginVertical, ...look }: Props) => {
  const [ad, hideAd] = useRevive(reviveZoneName);
  return isReviveAdContentValid(ad) ? (
    <Wrapper marginVertical={marginVertical}>
      <ReviveBanner reviveAd={ad} hideReviveAd={hideAd} {...look} />
    </Wrapper>
  ) : null;
});
