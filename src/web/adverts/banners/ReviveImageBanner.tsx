import { ResponsiveImage, Tile, Wrapper, useColumnWidth } from '@zq/components';
import { ZQDeviceInfo } from '@zq/platform';
import { ReviveFormat, isDrawable, type ReviveAd } from '../reviveAd';
import { ReviveSdk } from '../reviveSdk';
import { openPayload, openSiteLink } from '../targets';
import { useBannerTracking } from '../useTrackRevive';
import { pictureAddress, usePicture } from './picture';

type Props = {
  reviveAd: ReviveAd | null;
  /** Gets the advert's page after a press. Without it, the banner opens the target itself. */
  onPress?: (link: string) => void;
  shouldTrackDisplay?: boolean;
  shrinkForTablet?: number;
};

const MARGINS = 32;

/** Advert that is a picture as wide as the screen. */
export const ReviveImageBanner = ({ reviveAd, ...props }: Props) =>
  isDrawable(reviveAd, ReviveFormat.FORMAT_2) ? (
    <ReviveImageBannerItem reviveAd={reviveAd} {...props} />
  ) : null;

const ReviveImageBannerItem = ({
  reviveAd,
  onPress,
  shouldTrackDisplay = true,
  shrinkForTablet,
}: Props & { reviveAd: ReviveAd }) => {
  const { link, redirectPayload, imageUrl } = reviveAd;
  const { trackClickOpenAd } = useBannerTracking(reviveAd, shouldTrackDisplay);
  const picture = usePicture(pictureAddress(ReviveSdk.getZqSiteBaseUrl(), imageUrl));
  const width = useColumnWidth() - MARGINS;

  /** Opens the target of the advert. Returns false if there is none, or if it can't be read. */
  const open = () => {
    if (redirectPayload) {
      return openPayload(redirectPayload);
    }
    if (link) {
      openSiteLink(link);
    }
    return Boolean(link);
  };
  const press = () => {
    if (onPress) {
      if (link) {
        onPress(link);
      }
    } else if (open()) {
      trackClickOpenAd();
    }
  };

  return (
    <Wrapper kind="regular" marginHorizontal>
      <Tile
        withPadding={false}
        innerStyle={AROUND_THE_PICTURE}
        accessibilityLabel="Publicité"
        onPress={press}
      >
        <ResponsiveImage
          source={picture}
          width={ZQDeviceInfo.IS_TABLET && shrinkForTablet ? width * shrinkForTablet : width}
          resizeMode="contain"
          style={ROUNDED}
        />
      </Tile>
    </Wrapper>
  );
};

const AROUND_THE_PICTURE = { flexDirection: 'column', alignSelf: 'center' } as const;
const ROUNDED = { borderRadius: 8 };
