import { createElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createWithStyle } from 'react-native-web';
import { grid, type DrawingProps, type Shape } from './shapes';

/**
 * Draws an icon as inline SVG in the page. `react-native-svg` would make the start script larger. An image
 * would be a document of its own, whose layout the browser has to compute, too.
 */
export const Drawing = ({
  shapes,
  viewBox = grid.viewBox,
  color,
  style,
  testID,
  accessibilityLabel,
}: DrawingProps) =>
  createWithStyle('svg', {
    ...grid,
    viewBox,
    style: [styles.drawing, { color }, style],
    testID,
    'aria-hidden': accessibilityLabel === undefined,
    role: accessibilityLabel === undefined ? undefined : 'img',
    'aria-label': accessibilityLabel,
    children: linesOf(shapes),
  });

const drawn = new WeakMap<readonly Shape[], ReactNode>();

/**
 * Returns the same elements for the same shapes, so that React skips them when a row of a list renders again.
 */
const linesOf = (shapes: readonly Shape[]): ReactNode => {
  const lines =
    drawn.get(shapes) ??
    shapes.map(([element, attributes], place) => createElement(element, { ...attributes, key: place }));
  drawn.set(shapes, lines);
  return lines;
};

// Styles that every React Native view has, but an `svg` element hasn't.
const styles = StyleSheet.create({ drawing: { position: 'relative', zIndex: 0, flexShrink: 0 } });
