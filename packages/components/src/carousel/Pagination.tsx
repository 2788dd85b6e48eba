import { Animated, StyleSheet, View } from 'react-native';
import { palette } from '../theme';

type PaginationProps = { items: readonly unknown[]; scrollPosition: Animated.Value; pageWidth: number };

/** Dots below a carousel, one for each page. The scroll position animates them without a new render. */
export const Pagination = ({ items, ...position }: PaginationProps) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
    {items.map((_, index) => (
      <Dot key={index} index={index} {...position} />
    ))}
  </View>
);

const RING = 16;
const DISC = RING / 2;
/** Room on either side of a dot: wide for the other pages, narrow for the current one, which has a ring. */
const WIDE_MARGIN = RING / 4;
const NARROW_MARGIN = RING / 8;
const SLOT = DISC + 2 * WIDE_MARGIN;
/** Extra width of the current page's dot. */
const GROWTH = RING + 2 * NARROW_MARGIN - SLOT;

const Dot = ({ index, scrollPosition, pageWidth }: Omit<PaginationProps, 'items'> & { index: number }) => {
  /**
   * Returns a value that scrolling animates: `next` while the page is to the right, `current` while it is on
   * screen, `previous` once it is to the left.
   */
  const follow = (next: number, current: number, previous: number) =>
    scrollPosition.interpolate({
      inputRange: [(index - 1) * pageWidth, index * pageWidth, (index + 1) * pageWidth],
      outputRange: [next, current, previous],
      extrapolate: 'clamp',
    });
  const nearness = follow(0, 1, 0);

  // Native animations can only move, scale and fade. So the dot turns red by fading in a red one over the
  // grey one.
  return (
    <Animated.View
      testID="carousel-dot"
      style={[
        styles.slot,
        { opacity: follow(0.5, 1, 0.5), transform: [{ translateX: follow(GROWTH, GROWTH / 2, 0) }] },
      ]}
    >
      <Animated.View style={[styles.ring, styles.greyRing, { transform: [{ scale: nearness }] }]} />
      <Animated.View
        style={[styles.ring, styles.redRing, { opacity: nearness, transform: [{ scale: nearness }] }]}
      />
      <View style={[styles.disc, styles.grey]} />
      <Animated.View style={[styles.disc, styles.red, { opacity: nearness }]} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 10, paddingRight: GROWTH },
  slot: { width: SLOT, height: 40, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: RING, height: RING, borderRadius: RING / 2, borderWidth: 1 },
  greyRing: { borderColor: palette.grayFont1 },
  redRing: { borderColor: palette.redZQPrimary },
  disc: { position: 'absolute', width: DISC, height: DISC, borderRadius: DISC / 2 },
  grey: { backgroundColor: palette.grayFont1 },
  red: { backgroundColor: palette.redZQPrimary },
});
