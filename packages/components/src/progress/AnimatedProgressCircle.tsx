import { reducedMotion } from '@zq/platform';
import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { Arc } from './Arc';
import type { ArcProps } from './drawArc';

export type AnimatedProgressCircleProps = {
  /** The filled part of the arc, from 0 to 1. */
  progress: number;
  /** The ends of the arc, in radians, clockwise from the top. */
  startAngle: number;
  endAngle: number;
  strokeWidth: number;
  /** In milliseconds. */
  animationDuration: number;
  disabled?: boolean;
  customColor?: string;
  customHeight?: number;
  /** Content inside the arc. Needs to say what the arc shows, because screen readers ignore the arc. */
  children?: ReactNode;
};

/** Arc that fills up again each time it renders. */
export const AnimatedProgressCircle = ({
  progress,
  startAngle,
  endAngle,
  strokeWidth,
  animationDuration,
  disabled = false,
  customColor,
  customHeight: height = 220,
  children,
}: AnimatedProgressCircleProps) => {
  const { progressCircle } = useTheme().components.charts;
  const { backgroundColor, progressColor } = progressCircle[disabled ? 'disabled' : 'enabled'];
  const arc = { size: height, strokeWidth, startAngle, endAngle };

  const filling = new Animated.Value(0);
  useEffect(() => {
    const animation = Animated.timing(filling, {
      toValue: 1,
      duration: reducedMotion.isAsked() ? 0 : animationDuration,
      easing: Easing.out(Easing.poly(4)),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  });

  return (
    <View style={{ height }}>
      <Arc {...arc} color={backgroundColor} />
      <FillingArc
        {...arc}
        color={customColor ?? progressColor}
        progress={Math.min(Math.max(progress, 0), 1)}
        filling={filling}
      />
      {!!children && <View style={styles.inside}>{children}</View>}
    </View>
  );
};

/** Filled part of the arc. Nothing else renders again during the animation. */
const FillingArc = ({
  filling,
  progress,
  ...arc
}: Omit<ArcProps, 'shown'> & { filling: Animated.Value; progress: number }) => {
  const [filled, setFilled] = useState(0);
  // Must run before the new arc is visible. Otherwise it would first appear as full as the last one.
  useLayoutEffect(() => {
    setFilled(0);
    const listener = filling.addListener(({ value }) => setFilled(value));
    return () => filling.removeListener(listener);
  }, [filling]);
  return <Arc {...arc} shown={filled * progress} />;
};

const styles = StyleSheet.create({
  inside: { position: 'absolute', top: '25%', alignSelf: 'center', alignItems: 'center' },
});
