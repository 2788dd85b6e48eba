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
import { icons, type IconName } from './icons';
import type { Shape } from './shapes';

/** An icon's name, or a picture that brings its own file. */
export type IconSource = IconName | ImageSourcePropType;

export type IconProps = {
  name: IconSource;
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

  if (typeof name !== 'string') {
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
  return (
    <Drawing
      shapes={shapesOf(name)}
      color={tintColor ?? icons[name].color ?? palette.primaryBlack}
      style={box}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    />
  );
};

const drawn = new Map<IconName, readonly Shape[]>();

// A list shows the same few icons thousands of times: each is drawn up once.
const shapesOf = (name: IconName): readonly Shape[] => {
  const shapes = drawn.get(name) ?? icons[name].shapes();
  drawn.set(name, shapes);
  return shapes;
};
