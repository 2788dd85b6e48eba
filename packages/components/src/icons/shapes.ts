import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** Vector element with its attributes. "currentColor" means the colour of the icon. */
export type Shape = readonly [
  element: 'path' | 'circle' | 'rect' | 'line' | 'polyline' | 'polygon' | 'ellipse',
  attributes: Readonly<Record<string, string | number | undefined>>,
];

export type DrawingProps = {
  shapes: readonly Shape[];
  /** For a drawing that isn't on the grid of 24 by 24. */
  viewBox?: string;
  color: ColorValue;
  style: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/** Grid and line style of all drawings. */
export const grid = {
  viewBox: '0 0 24 24',
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
