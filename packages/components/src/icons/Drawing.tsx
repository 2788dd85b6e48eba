/*
 * Draws a list of shapes as native SVG views. Each shape's element name picks a component from a
 * table, and its attributes become the props of that component.
 */
import { createElement, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect, Svg } from 'react-native-svg';
import { grid, type DrawingProps, type Shape } from './shapes';

/**
 * `satisfies` makes the compiler reject this table if a kind of shape has no component.
 */
const elements = {
  path: Path,
  circle: Circle,
  rect: Rect,
  line: Line,
  polyline: Polyline,
  polygon: Polygon,
  ellipse: Ellipse,
} satisfies Record<Shape[0], unknown>;

export const Drawing = ({
  shapes,
  viewBox = grid.viewBox,
  style,
  accessibilityLabel,
  ...props
}: DrawingProps) => {
  // Without a style, `flatten` returns undefined, and the empty object keeps the destructuring
  // from failing.
  const { opacity, ...look } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      {...grid}
      {...props}
      viewBox={viewBox}
      // `Svg` also gives its style to the shapes, so an opacity in the style would fade them twice.
      opacity={opacity as number | undefined}
      style={look}
      accessible={accessibilityLabel !== undefined}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      {shapes.map(([element, attributes], index) =>
        createElement(elements[element] as ComponentType<object>, { key: index, ...attributes }),
      )}
    </Svg>
  );
};
