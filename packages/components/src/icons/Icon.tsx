import {
  Image,
  StyleSheet,
  type ColorValue,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import { palette } from '../theme/palette';
import { Drawing } from './Drawing';
import { findIcon, type IconName } from './findIcon';
import type { Shape } from './shapes';

/** Vector drawing that a single screen defines for itself. */
export type Picture = { viewBox: string; color: string; shapes: readonly Shape[] };

/** Name of an icon, or an image file. */
export type IconSource = IconName | ImageSourcePropType;

export type IconProps = {
  name: IconSource | Picture;
  size?: number;
  color?: ColorValue;
  /** A width, height or tint in this style overrides `size` and `color`. */
  style?: StyleProp<ImageStyle>;
  testID?: string;
  /** Meaning of an icon that has no text beside it. Screen readers ignore an icon without a label. */
  accessibilityLabel?: string;
};

export const Icon = ({ name, size = 24, color, style, testID, accessibilityLabel }: IconProps) => {
  const { tintColor = color, ...look } = StyleSheet.flatten(style) ?? {};
  const box = { width: size, height: size, ...look };

  if (isFile(name)) {
    return (
      <Image
        source={name}
        resizeMode="contain"
        fadeDuration={0}
        tintColor={tintColor}
        style={box}
        testID={testID}
        aria-hidden={accessibilityLabel === undefined}
        accessibilityLabel={accessibilityLabel}
      />
    );
  }
  const { shapes, color: ownColor, viewBox } = typeof name === 'string' ? drawingOf(name) : name;
  return (
    <Drawing
      shapes={shapes}
      viewBox={viewBox}
      color={tintColor ?? ownColor}
      style={box}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    />
  );
};

const isFile = (source: IconSource | Picture): source is ImageSourcePropType =>
  typeof source !== 'string' && !(typeof source === 'object' && 'shapes' in source);

type ReadyDrawing = Omit<Picture, 'viewBox'> & { viewBox?: string };
const drawn = new Map<IconName, ReadyDrawing>();

// Builds each drawing only once, because a list shows the same few icons thousands of times.
const drawingOf = (name: IconName): ReadyDrawing => {
  const known = drawn.get(name);
  if (known) {
    return known;
  }
  const { shapes, color = palette.primaryBlack, viewBox } = findIcon(name);
  const drawing = { shapes: shapes(), color, viewBox };
  drawn.set(name, drawing);
  return drawing;
};
