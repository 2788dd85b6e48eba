/*
 * Draws a gradient as SVG and spreads the colours evenly: three of them stand at 0, 0.5 and 1. It
 * needs at least two colours, because the offsets are divided by their number minus one.
 */
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export type GradientProps = { colors: readonly string[] };

/** Gradient from left to right that fills its container. */
export const Gradient = ({ colors }: GradientProps) => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <LinearGradient id="stops" x1="0" y1="0" x2="1" y2="0">
        {colors.map((color, index) => (
          <Stop key={index} offset={index / (colors.length - 1)} stopColor={color} />
        ))}
      </LinearGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#stops)" />
  </Svg>
);
