/*
 * Draws a horizontal bar filled up to a given fraction. The fraction becomes one whole percentage,
 * which sets both the width of the filling and the value for screen readers, so the two agree. For
 * example, 0.126 gives 13, and 1.5 is clamped to 100.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import type { kindColorTypeProgressBar, kindTypeProgressBar } from '../theme/tokens/progressBar';

export type ProgressBarProps = {
  /** The filled fraction, from 0 to 1. */
  progressBarValue: number;
  kind?: (typeof kindTypeProgressBar)[number];
  kindColor?: (typeof kindColorTypeProgressBar)[number];
  accessibilityLabel?: string;
};

export const ProgressBar = ({
  progressBarValue,
  kind = 'small',
  kindColor = 'positive',
  accessibilityLabel,
}: ProgressBarProps) => {
  // The track shares its colour with the progress circle, so a change to that colour in the theme
  // affects both.
  const { progressBar, charts } = useTheme().components;
  const { height } = progressBar[kind];
  // A screen may pass the result of 0 / 0. This NaN counts as 0.
  const percentage = Math.round(Math.min(Math.max(progressBarValue || 0, 0), 1) * 100);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      style={[
        styles.track,
        { height, borderRadius: height / 2, backgroundColor: charts.progressCircle.enabled.backgroundColor },
      ]}
    >
      <View
        style={{
          width: `${percentage}%`,
          height,
          borderRadius: height / 2,
          backgroundColor: progressBar[kindColor].tintColor,
        }}
      />
    </View>
  );
};

/**
 * Without the clipping, a very short filling could stick out of the track's rounded end.
 */
const styles = StyleSheet.create({ track: { overflow: 'hidden' } });
