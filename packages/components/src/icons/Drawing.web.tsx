import { createElement } from 'react';
import { View } from 'react-native';

import type { DrawingProps } from './drawing';

/** In a browser the drawing is the page's own vector image: the kit for phones stays out of the start. */
export const Drawing = ({ shapes, color, grid = 24, style, testID, accessibilityLabel }: DrawingProps) => (
  <View
    style={style}
    testID={testID}
    aria-hidden={accessibilityLabel === undefined}
    role={accessibilityLabel === undefined ? undefined : 'img'}
    aria-label={accessibilityLabel}
  >
    <svg
      width="100%"
      height="100%"
      viewBox={`0 0 ${grid} ${grid}`}
      color={String(color)}
      fill="none"
      stroke="currentColor"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {shapes.map(([element, attributes], index) => createElement(element, { key: index, ...attributes }))}
    </svg>
  </View>
);
