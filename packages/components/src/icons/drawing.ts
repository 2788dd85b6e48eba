/*
 * Types an icon's drawing as pairs of an element name and the attributes that this element
 * accepts, together with the props of a component that draws such pairs.
 */
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type Shape =
  | ['path', { d: string; fill?: string; stroke?: string }]
  | ['circle', { cx: number; cy: number; r: number; fill?: string; stroke?: string }]
  | [
      'rect',
      { x: number; y: number; width: number; height: number; rx?: number; fill?: string; stroke?: string },
    ];

export type DrawingProps = {
  shapes: readonly Shape[];
  color: ColorValue;
  /** Side of the square grid on which the shapes are drawn. */
  grid?: number;
  style: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};
