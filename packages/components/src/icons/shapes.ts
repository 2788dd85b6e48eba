import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** A vector element and its attributes; "currentColor" stands for the colour of the icon. */
export type Shape = readonly [
  element: 'path' | 'circle' | 'rect' | 'line' | 'polyline' | 'polygon' | 'ellipse',
  attributes: Readonly<Record<string, string | number | undefined>>,
];

export type DrawingProps = {
  shapes: readonly Shape[];
  /** For a drawing that is not square. */
  viewBox?: string;
  color: ColorValue;
  style: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/** All drawings stand on one grid and have one line weight. */
export const grid = {
  viewBox: '0 0 24 24',
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
