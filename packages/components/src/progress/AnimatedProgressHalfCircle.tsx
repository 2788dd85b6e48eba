import { memo } from 'react';
import { useTheme } from '../theme';
import { AnimatedProgressCircle } from './AnimatedProgressCircle';

export type AnimatedProgressHalfCircleProps = {
  /** The filled part of the arc, from 0 to 1. */
  progress: number;
  strokeWidth: number;
  /** Of the whole circle that the arc belongs to: its ends stand a little below the middle. */
  gaugeHeight: number;
  /** Fills the arc in another colour. */
  isDisabled?: boolean;
};

const END_ANGLE = (4 * Math.PI) / 7;

/** A gauge that fills up when it is first drawn, and again when something about it changes. */
export const AnimatedProgressHalfCircle = memo(
  ({ progress, strokeWidth, gaugeHeight, isDisabled = false }: AnimatedProgressHalfCircleProps) => {
    const { enabled, disabled } = useTheme().components.charts.progressCircle;
    return (
      <AnimatedProgressCircle
        progress={progress}
        startAngle={-END_ANGLE}
        endAngle={END_ANGLE}
        strokeWidth={strokeWidth}
        animationDuration={800}
        customColor={(isDisabled ? disabled : enabled).progressColor}
        customHeight={gaugeHeight}
      />
    );
  },
);
