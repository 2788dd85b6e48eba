/*
 * Draws a picture of fixed height across the column, with a cross over its end. A press on the
 * picture reports it and then follows all targets of the advert. The cross reports the closing and
 * calls the owner's `hideReviveAd`.
 */
import { CloseCrossIcon, ResponsiveImage, Touchable, useColumnWidth } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { ReviveFormat, isDrawable } from '../reviveAd';
import { followEveryTarget } from '../targets';
import { usePicture } from './picture';
import { useBanner, type BannerItemProps, type BannerProps } from './useBanner';

/**
 * Shared by the picture and the strip, so the strip has its full height whatever the picture does.
 */
const HEIGHT = 60;

/** Advert that is a low strip across the screen. */
export const ReviveBannerFormat5 = ({ reviveAd, ...props }: BannerProps) =>
  isDrawable(reviveAd, ReviveFormat.FORMAT_5) ? (
    <ReviveBannerFormat5Item reviveAd={reviveAd} {...props} />
  ) : null;

const ReviveBannerFormat5Item = (props: BannerItemProps) => {
  const { reviveAd, closable = true } = props;
  const width = useColumnWidth();
  // The strip keeps no state of its own about being closed. It stays on the screen until the owner
  // stops passing the advert.
  const { open, close } = useBanner(props, followEveryTarget);
  const picture = usePicture(reviveAd.imageUrl ?? '');
  return (
    <View style={styles.strip}>
      <Touchable accessibilityLabel="Publicité" onPress={open} style={styles.picture}>
        <ResponsiveImage source={picture} width={width} fixedHeight={HEIGHT} resizeMode="contain" />
      </Touchable>
      {/* Lies over the end of the strip, but not inside its button. Otherwise, screen readers would not find
          it. */}
      {closable && (
        <Touchable accessibilityLabel="fermer la bannière" hitSlop={12} onPress={close} style={styles.close}>
          <CloseCrossIcon width={10} height={10} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * The padding of 8 belongs to the cross and enlarges the area that reacts, in addition to its
 * `hitSlop`.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'flex-end', minHeight: HEIGHT, marginVertical: 8 },
  picture: { flex: 1 },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
});
