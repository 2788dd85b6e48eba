/*
 * Draws the path from `drawArc` over its parent, or nothing at 0, where the round cap would still
 * leave a dot.
 */
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { drawArc, type ArcProps } from './drawArc';

export const Arc = ({ color, ...shape }: ArcProps) =>
  shape.shown === 0 ? null : (
    <Svg viewBox={`0 0 ${shape.size} ${shape.size}`} style={StyleSheet.absoluteFill}>
      <Path {...drawArc(shape)} fill="none" stroke={color} strokeLinecap="round" />
    </Svg>
  );
