import { useComponentsTheme } from '@zq/components';
import { useIsOnTop } from '@zq/core';
import { useReducedMotion } from '@zq/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

type Bar = Pick<ViewStyle, 'left' | 'right' | 'top' | 'width' | 'height'>;

/** Bars for an account: its name, its number and its balance. */
export const ACCOUNT_BARS: readonly Bar[] = [
  { left: 0, top: 0, width: 124, height: 14 },
  { left: 0, top: 22, width: 77, height: 10 },
  { right: 0, top: 0, width: 77, height: 14 },
];

/** Bars for a card under its account: its picture, its name and its number. */
export const CARD_BARS: readonly Bar[] = [
  { left: 0, top: 0, width: 38, height: 23 },
  { left: 50, top: 1, width: 62, height: 10 },
  { left: 50, top: 15, width: 62, height: 8 },
];

/** Bars for a card in the list of all cards: its picture, its name, its number and its type of debit. */
export const LISTED_CARD_BARS: readonly Bar[] = [
  { left: 0, top: 5, width: 50, height: 30 },
  { left: 66, top: 4, width: 130, height: 12 },
  { left: 66, top: 24, width: 56, height: 12 },
  { right: 0, top: 11, width: 65, height: 17 },
];

/** Bars for a service: its picture and two lines of text. */
export const SERVICE_BARS: readonly Bar[] = [
  { left: 0, top: 0, width: 48, height: 32 },
  { left: 60, top: 2, width: 140, height: 12 },
  { left: 60, top: 21, width: 96, height: 9 },
];

/**
 * Pulsing bars that stand in for text while it loads. They rest while another screen is in front. A hidden page
 * can wait for hours, because it only loads again when the customer returns to it.
 */
export const Skeleton = ({ bars, height }: { bars: readonly Bar[]; height: number }) => {
  const { backgroundColor } = useComponentsTheme().components.card.separator;
  const [opacity] = useState(() => new Animated.Value(1));

  const isMotionReduced = useReducedMotion();
  const isOnTop = useIsOnTop();
  useEffect(() => {
    if (isMotionReduced || !isOnTop) {
      return undefined;
    }
    const pulse = Animated.loop(Animated.sequence([fade(opacity, 0.4), fade(opacity, 1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isMotionReduced, isOnTop]);

  return (
    <Animated.View style={[styles.skeleton, { height, opacity }]}>
      {bars.map((bar, index) => (
        <View key={index} style={[styles.bar, { backgroundColor }, bar]} />
      ))}
    </Animated.View>
  );
};

const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: 1000,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: Platform.OS !== 'web',
    isInteraction: false,
  });

const styles = StyleSheet.create({
  skeleton: { alignSelf: 'stretch', overflow: 'hidden' },
  bar: { position: 'absolute', borderRadius: 2 },
});
