import { Circle, Path, Rect, Svg } from 'react-native-svg';

import type { DrawingProps } from './drawing';

const elements = { path: Path, circle: Circle, rect: Rect };

export const Drawing = ({ shapes, color, grid = 24, accessibilityLabel, ...props }: DrawingProps) => (
  <Svg
    {...props}
    viewBox={`0 0 ${grid} ${grid}`}
    color={color}
    fill="none"
    stroke="currentColor"
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    accessible={accessibilityLabel !== undefined}
    accessibilityRole="image"
    accessibilityLabel={accessibilityLabel}
  >
    {shapes.map(([element, attributes], index) => {
      const Element = elements[element] as typeof Path;
      return <Element key={index} {...attributes} />;
    })}
  </Svg>
);
