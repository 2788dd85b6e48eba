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

/** A vector drawing that belongs to one screen, which brings it along. */
export type Picture = { viewBox: string; color: string; shapes: readonly Shape[] };

/** An icon's name, or a picture that brings its own file. */
export type IconSource = IconName | ImageSourcePropType;

export type IconProps = {
  name: IconSource | Picture;
  size?: number;
  color?: ColorValue;
  /** Width, height and tint given here hold over `size` and `color`. */
  style?: StyleProp<ImageStyle>;
  testID?: string;
  /** Icons stay silent beside a text; one that stands alone says here what it means. */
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

// A list shows the same few icons thousands of times: each is drawn up once.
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
