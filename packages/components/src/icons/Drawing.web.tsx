import { View } from 'react-native';
import { grid, type DrawingProps, type Shape } from './shapes';

/**
 * In a browser the drawing is a picture of its own: the kit for phones stays out of the start, and a list paints the
 * same picture again and again instead of tracing its lines in every row.
 */
export const Drawing = ({
  shapes,
  viewBox = grid.viewBox,
  color,
  style,
  testID,
  accessibilityLabel,
}: DrawingProps) => (
  <View
    style={[
      style,
      { backgroundImage: pictureOf(shapes, viewBox, String(color)), backgroundSize: '100% 100%' } as object,
    ]}
    testID={testID}
    aria-hidden={accessibilityLabel === undefined}
    role={accessibilityLabel === undefined ? undefined : 'img'}
    aria-label={accessibilityLabel}
  />
);

const pictures = new WeakMap<readonly Shape[], Map<string, string>>();

const pictureOf = (shapes: readonly Shape[], viewBox: string, color: string): string => {
  const inColors = pictures.get(shapes) ?? new Map<string, string>();
  pictures.set(shapes, inColors);
  const picture = inColors.get(color) ?? draw(shapes, viewBox, color);
  inColors.set(color, picture);
  return picture;
};

const draw = (shapes: readonly Shape[], viewBox: string, color: string): string => {
  const lines = shapes.map(([element, attributes]) => `<${element}${write(attributes)}/>`).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"${write({ ...grid, viewBox, color })}>${lines}</svg>`;
  return `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
};

/** "strokeWidth" is "stroke-width" in a file, but "viewBox" is itself. */
const write = (attributes: object): string =>
  Object.entries(attributes)
    .filter(([name]) => name !== 'key')
    .map(([name, value]) => ` ${name === 'viewBox' ? name : toKebabCase(name)}="${String(value)}"`)
    .join('');

const toKebabCase = (name: string) => name.replaceAll(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
