import type { ComponentType } from 'react';
import {
  Pressable,
  StyleSheet,
  UIManager,
  View,
  requireNativeComponent,
  type PressableProps,
  type ViewProps,
} from 'react-native';

/** Props of a pressable view that reports when the screen reader reaches it and leaves it. */
export type AccessibleFocusViewProps = Omit<PressableProps, 'children' | 'onFocus' | 'onBlur'> & {
  onFocusStart?: () => void;
  onFocusEnd?: () => void;
};

type NativeFocusViewProps = ViewProps & {
  label?: string;
  onFocusStart: () => void;
  onFocusEnd: () => void;
};

const NAME = 'AccessibleFocusView';
const doNothing = () => {};

/**
 * Native view that reports where the screen reader is. If the build has none, a plain view replaces it, and
 * nothing is reported.
 */
const NativeFocusView = (
  UIManager.hasViewManagerConfig(NAME) ? requireNativeComponent<NativeFocusViewProps>(NAME) : View
) as ComponentType<NativeFocusViewProps>;

export const AccessibleFocusView = ({
  onFocusStart = doNothing,
  onFocusEnd = doNothing,
  ...touchable
}: AccessibleFocusViewProps) => (
  <Pressable {...touchable}>
    <NativeFocusView
      label={touchable.accessibilityLabel}
      onFocusStart={onFocusStart}
      onFocusEnd={onFocusEnd}
      style={StyleSheet.absoluteFill}
    />
  </Pressable>
);
