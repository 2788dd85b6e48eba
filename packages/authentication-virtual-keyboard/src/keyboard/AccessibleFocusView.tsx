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

/** Something to press that tells when the screen reader comes to it and leaves it. */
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

/** Only the application's shell learns where a phone's screen reader is; without its view nobody is told. */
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
