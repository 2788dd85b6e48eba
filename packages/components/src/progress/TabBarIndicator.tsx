/*
 * Draws a thin bar at an absolute position in its parent. `animatedStyle` comes last, so besides
 * moving the bar it can override the size and colour set here.
 */
import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { palette } from '../theme';

export type TabBarIndicatorProps = {
  height?: number;
  width?: number;
  /** Moves the bar. Only the parent knows where the tabs are. */
  animatedStyle?: ComponentProps<typeof Animated.View>['style'];
};

export const TabBarIndicator = ({ height = 2, width = 2, animatedStyle }: TabBarIndicatorProps) => (
  <Animated.View
    style={[
      {
        position: 'absolute',
        width,
        height,
        borderRadius: height / 2,
        marginLeft: 1,
        backgroundColor: palette.redZQPrimary,
      },
      animatedStyle,
    ]}
  />
);
