/*
 * Draws a band with texts, a button and a cross, which unfolds when it is mounted and folds when
 * it is closed. The outer view animates its height and cuts off the rest, while the content inside
 * keeps its natural height and reports it. That measured height is where the unfolding ends.
 * Presses go through `useBanner`, which reports them before the targets are followed or the advert
 * is hidden.
 */
import {
  Button,
  ButtonLabel,
  CloseCrossIcon,
  Paragraph,
  Title,
  Touchable,
  Wrapper,
  useDimensions,
  useEnlargement,
  useTheme,
} from '@zq/components';
import { reducedMotion } from '@zq/platform';
import { useCallback, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ReviveFormat, isDrawable } from '../reviveAd';
import { followEveryTarget } from '../targets';
import { useBanner, type BannerItemProps, type BannerProps } from './useBanner';

/** Advert with texts and a button. */
export const ReviveBannerFormat3 = ({ reviveAd, ...props }: BannerProps) =>
  isDrawable(reviveAd, ReviveFormat.FORMAT_3) ? (
    <ReviveBannerFormat3Item reviveAd={reviveAd} {...props} />
  ) : null;

const ReviveBannerFormat3Item = (props: BannerItemProps) => {
  const { reviveAd, closable = true } = props;
  const { isSmallDevice } = useDimensions();
  // Enlarged texts need the whole width, so the button goes below them.
  const isStacked = useEnlargement() > 1.2 || isSmallDevice;
  const background = useTheme().components.common.page['grey-banner-background'];
  const { open, close } = useBanner(props, followEveryTarget);
  const { isVisible, fold, look, measure } = useFolding(isSmallDevice ? 100 : 75);
  // Built once for two places: `isStacked` decides whether it goes below the texts or beside them.
  const button = <ReviveButton label={reviveAd.labelText ?? ''} onPress={open} />;

  return isVisible ? (
    <Animated.View style={[styles.band, background, look]}>
      <View
        style={[styles.content, { minHeight: isSmallDevice ? 100 : 75 }]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
      >
        <Wrapper marginHorizontal style={styles.column}>
          <View accessible accessibilityRole="text" style={isStacked && closable && styles.textsBesideCross}>
            <Title kind="tertiary">{reviveAd.titleText}</Title>
            <Paragraph kind="regularSmall">{reviveAd.descriptionText}</Paragraph>
          </View>
          {isStacked && <View style={styles.buttonBelow}>{button}</View>}
        </Wrapper>
        {!isStacked && <View style={styles.buttonBeside}>{button}</View>}
        {closable && (
          <Touchable
            accessibilityLabel="Ne plus afficher cette bannière durant ma navigation"
            hitSlop={16}
            onPress={() => {
              // The folding starts first, because `close` may make the owner remove the banner. If
              // the owner keeps it mounted, the band folds and then draws nothing.
              fold();
              close();
            }}
            style={styles.close}
          >
            <CloseCrossIcon width={10} height={10} />
          </Touchable>
        )}
      </View>
    </Animated.View>
  ) : null;
};

/**
 * The visible label is cut to one line, but screen readers still get the whole text.
 */
export const ReviveButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button kind="primary" size="small" accessibilityLabel={label} onPress={onPress}>
    <ButtonLabel kind="semiBold" numberOfLines={1} ellipsizeMode="tail">
      {label}
    </ButtonLabel>
  </Button>
);

const FOLDING_MS = 1_000;

/**
 * Returns the animation of a band that unfolds when it first appears, and folds when it is closed. Enlarged
 * texts can make the band higher than `usualHeight`.
 */
const useFolding = (usualHeight: number) => {
  // Kept in state so that a new render goes on with the same value instead of starting again from
  // 0.
  const [progress] = useState(() => new Animated.Value(0));
  const [isVisible, setIsVisible] = useState(true);
  const [height, measure] = useState(usualHeight);

  // `finished` is false if another movement or an unmount interrupts this one. So closing a band
  // that is still unfolding can't make it visible again afterwards. The native driver can't
  // animate `height`, which is why it is off.
  const move = useCallback(
    (toValue: 0 | 1) =>
      Animated.timing(progress, {
        toValue,
        duration: reducedMotion.isAsked() ? 0 : FOLDING_MS,
        easing: Easing.bezier(0.4, 0, 0.2, 1),
        useNativeDriver: false,
      }).start(({ finished }) => finished && setIsVisible(toValue === 1)),
    [progress],
  );
  // `move` and `progress` stay the same between renders, so a newly measured height doesn't
  // restart the unfolding.
  useEffect(() => {
    move(1);
    return () => progress.stopAnimation();
  }, [move, progress]);

  // The height is a share of the measured one: halfway through, a content of 130 shows 65. A new
  // measurement changes the range, not the progress.
  return {
    isVisible,
    fold: () => move(0),
    look: {
      height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
      opacity: progress,
    },
    measure,
  };
};

/**
 * `content` is positioned absolutely so that the animated height of `band` can't squeeze it and
 * distort the measurement. The cross reaches 16 + 10 = 26 from the right edge, within the 52 that
 * `buttonBeside` keeps free.
 */
const styles = StyleSheet.create({
  band: { marginTop: 9, marginBottom: 24, overflow: 'hidden' },
  content: { position: 'absolute', top: 0, right: 0, left: 0, flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, justifyContent: 'center' },
  textsBesideCross: { paddingRight: 26 },
  // A long label is cut off before it reaches the cross or takes the room of the texts.
  buttonBelow: { alignSelf: 'center', maxWidth: '80%', marginTop: 8 },
  buttonBeside: { maxWidth: '50%', marginRight: 52 },
  close: { position: 'absolute', right: 16 },
});
