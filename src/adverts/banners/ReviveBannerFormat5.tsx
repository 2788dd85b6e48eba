/*
 * Shows an advert as a strip with a picture that opens its targets and, if allowed, a cross that
 * hides it. The outer component checks the format; the inner one then works with an advert that is
 * known to exist. This split also keeps the hooks out of the condition. Display and clicks are
 * tracked through `useBannerTracking`.
 */
import { CloseCrossIcon, ResponsiveImage, Touchable, useDimensions } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { ReviveFormat, isDrawable, type ReviveAd } from '../reviveAd';
import { followEveryTarget } from '../targets';
import { useBannerTracking } from '../useTrackRevive';
import { usePicture } from './picture';

type Props = {
  reviveAd: ReviveAd | null;
  hideReviveAd?: () => void;
  closable?: boolean;
  shouldTrackDisplay?: boolean;
};

/**
 * Used for the picture and as the least height of the strip, so the strip keeps its room even
 * before a picture is drawn.
 */
const HEIGHT = 60;

/** An advert that is a low strip across the screen. */
export const ReviveBannerFormat5 = ({ reviveAd, ...props }: Props) =>
  isDrawable(reviveAd, ReviveFormat.FORMAT_5) ? (
    <ReviveBannerFormat5Item reviveAd={reviveAd} {...props} />
  ) : null;

const ReviveBannerFormat5Item = ({
  reviveAd,
  hideReviveAd,
  closable = true,
  shouldTrackDisplay = true,
}: Props & { reviveAd: ReviveAd }) => {
  const { width } = useDimensions();
  const { trackClickOpenAd, trackClickHideAd } = useBannerTracking(reviveAd, shouldTrackDisplay);
  const picture = usePicture(reviveAd.imageUrl ?? '');
  // The click is tracked first. `void` marks that the targets are followed without waiting for the
  // result.
  const open = () => {
    trackClickOpenAd();
    void followEveryTarget(reviveAd);
  };
  // Hiding is up to the owner of the advert. Without `hideReviveAd`, the click is tracked but the
  // strip stays.
  const close = () => {
    trackClickHideAd();
    hideReviveAd?.();
  };
  return (
    <View style={styles.strip}>
      <Touchable accessibilityLabel="Publicité" onPress={open} style={styles.picture}>
        <ResponsiveImage source={picture} width={width} fixedHeight={HEIGHT} resizeMode="contain" />
      </Touchable>
      {/* Beside the strip for a screen reader, over its end for the eye. */}
      {closable && (
        <Touchable accessibilityLabel="fermer la bannière" hitSlop={12} onPress={close} style={styles.close}>
          <CloseCrossIcon width={10} height={10} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * The cross is positioned absolutely, so it takes no width from the picture. Its box measures 10 +
 * 2 × 8 = 26 points, and `hitSlop` asks for 12 more on each side.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'flex-end', minHeight: HEIGHT, marginVertical: 8 },
  picture: { flex: 1 },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
});
