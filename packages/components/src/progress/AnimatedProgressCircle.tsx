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
  /** Stands inside the arc and says what it shows: the arc itself is silent. */
  children?: ReactNode;
};

/** An arc that fills up each time that it is drawn. */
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

/** The only part that is drawn anew on the way. */
const FillingArc = ({
  filling,
  progress,
  ...arc
}: Omit<ArcProps, 'shown'> & { filling: Animated.Value; progress: number }) => {
  const [filled, setFilled] = useState(0);
  // Before anybody sees the new arc as full as the last one was.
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
