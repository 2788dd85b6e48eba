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
import { foldingActions } from '../accessibility/foldingActions';

export type TouchableProps = Omit<PressableProps, 'children' | 'style' | 'hitSlop'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Distance around the control at which a touch still counts. Small controls need it to reach 44 by 44
   * points.
   */
  hitSlop?: number | Insets;
  ref?: Ref<View>;
};

/** Button that fades while it is pressed. Most pressable components build on it. */
export const Touchable = ({ children, style, hitSlop, ...props }: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...foldingActions(props)}
    {...props}
    hitSlop={hitSlop}
    style={({ pressed }) => [style, pressed && props.onPress && styles.pressed]}
  >
    {Platform.OS === 'web' && hitSlop ? <View style={outside(hitSlop)} /> : null}
    {children}
  </Pressable>
);

/** Touch area that a line of text needs above and below it. */
export const LINE_SLOP = { top: 15, bottom: 15 };

// Browsers ignore `hitSlop`. An invisible box around the control catches near misses instead.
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
