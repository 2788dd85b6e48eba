import { memo } from 'react';
import { useTheme } from '../theme';
import { AnimatedProgressCircle } from './AnimatedProgressCircle';

export type AnimatedProgressHalfCircleProps = {
  /** The filled part of the arc, from 0 to 1. */
  progress: number;
  strokeWidth: number;
  /** Diameter of the whole circle. The arc covers a little more than its upper half. */
  gaugeHeight: number;
  /** Fills the arc in the colour of a disabled gauge. */
  isDisabled?: boolean;
};

const END_ANGLE = (4 * Math.PI) / 7;

/** Gauge that fills up when it appears, and again only if one of its props changes. */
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
