import { createElement } from 'react';
import { View } from 'react-native';

import { grid, type DrawingProps } from './shapes';

/** In a browser the drawing is the page's own vector image: the kit for phones stays out of the start. */
export const Drawing = ({ shapes, color, style, testID, accessibilityLabel }: DrawingProps) => (
  <View
    style={style}
    testID={testID}
    aria-hidden={accessibilityLabel === undefined}
    role={accessibilityLabel === undefined ? undefined : 'img'}
    aria-label={accessibilityLabel}
  >
    <svg {...grid} width="100%" height="100%" color={String(color)}>
      {shapes.map(([element, attributes], index) => createElement(element, { key: index, ...attributes }))}
    </svg>
  </View>
);
