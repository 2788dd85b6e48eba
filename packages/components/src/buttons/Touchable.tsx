import type { ReactNode, Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type Insets,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'children' | 'style' | 'hitSlop'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far a touch may miss the control: what a small control needs to be 44 points wide and high. */
  hitSlop?: number | Insets;
  ref?: Ref<View>;
};

/** What every pressable piece of the design system stands on: it fades under the finger and is a button. */
export const Touchable = ({ children, style, hitSlop, ...props }: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    hitSlop={hitSlop}
    style={({ pressed }) => [style, pressed && props.onPress && styles.pressed]}
  >
    {Platform.OS === 'web' && hitSlop ? <View style={outside(hitSlop)} /> : null}
    {children}
  </Pressable>
);

/** What a line of text lacks to be touched with ease. */
export const LINE_SLOP = { top: 15, bottom: 15 };

// A browser knows no slop: an unseen box around the control catches the near misses.
const outside = (slop: number | Insets): ViewStyle => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return { position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right };
};

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
