import { createElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createWithStyle } from 'react-native-web';
import { grid, type DrawingProps, type Shape } from './shapes';

/**
 * In a browser the lines stand in the page itself: the kit for phones stays out of the start, and a picture would be a
 * document with a layout of its own, which the browser makes while it works out the styles of the page.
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

/** The same elements each time, which React passes over when a row of a list is drawn again. */
const linesOf = (shapes: readonly Shape[]): ReactNode => {
  const lines =
    drawn.get(shapes) ??
    shapes.map(([element, attributes], place) => createElement(element, { ...attributes, key: place }));
  drawn.set(shapes, lines);
  return lines;
};

// Like any other view: over what comes before it, and as large as it is told to be.
const styles = StyleSheet.create({ drawing: { position: 'relative', zIndex: 0, flexShrink: 0 } });
